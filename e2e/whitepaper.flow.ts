import { expect, test } from './flow';
import { press } from './page';
import { signInAs } from './people';

test('the whitepaper opens chapter by chapter, and follows the language', async ({ page, app }) => {
  await signInAs(page, app.origin, 'alice');
  await press(page, 'Open the main pages', 'View more', 'WhitePaper');
  await expect(page.getByText('Every one of us gets twenty-four hours')).toBeVisible();

  await press(page, '1. Preface');
  const chapters = page.getByRole('radio');
  await expect(chapters).toHaveCount(22);
  await page.keyboard.press('Escape');
  await expect(chapters).toHaveCount(0);
  await press(page, '1. Preface');
  await page.getByRole('radio', { name: '4. Quandrel, a solution for humanity' }).click();
  await expect(page.getByText('Is this a solution for humanity?')).toBeVisible();
  await expect(page.getByText('Every one of us')).toBeHidden();

  await press(page, 'Back', 'View more', 'Settings', 'Language: English');
  await page.getByRole('radio', { name: 'Korean' }).click();
  await press(page, '뒤로', '더 보기', '백서');
  await expect(page.getByText('하루는 누구에게나 스물네 시간입니다.')).toBeVisible();
  await press(page, '1. 머리말');
  await page.getByRole('radio', { name: '4. Quandrel, 인류를 위한 해법' }).click();
  await expect(page.getByText('이것이 인류를 위한 해법일까요?')).toBeVisible();
});
