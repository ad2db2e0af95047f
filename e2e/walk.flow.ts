import { expect, loseAnswer, nextAnswer, test } from './flow';
import { button } from './page';

test('steps are paid once when the answer to their claim gets lost', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#walk`);
  // The claim's first answer is lost, so this is the second one.
  const answered = nextAnswer(page, '**/reward-walk');
  await loseAnswer(page, '**/reward-walk');
  const claim = button(page, 'Claim 500 Dol');
  await claim.click();
  await expect(page.getByText('Please check time or network')).toBeVisible();

  await claim.click();
  await expect(page.getByText('500 steps claimed today')).toBeVisible();
  await expect(claim).toBeHidden();
  expect(await answered).toMatchObject({ data: { dailyRewardCount: 1 } });
});
