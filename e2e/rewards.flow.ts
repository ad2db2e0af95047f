import { expect, loseAnswer, test } from './flow';
import { button, press } from './page';

test('twelve watched advertisements give one reward, also when the answer to its claim is lost', async ({
  page,
  bench,
}) => {
  const claim = button(page, 'Get gift');
  await page.goto(`${bench.origin}/app/#rewards`);
  await press(page, 'Advertisements');

  await loseAnswer(page, '**/ad-reward/claim');
  await claim.click();
  await expect(page.getByText('An error occurred')).toBeVisible();
  await press(page, 'Ok');

  await claim.click();
  await expect(page.getByText('You will receive 5 Gems')).toBeVisible();
  await press(page, 'Ok');
  await expect(page.getByText('0 / 12')).toBeVisible();
  await expect(claim).toBeHidden();
});
