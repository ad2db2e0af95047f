import { readFile } from 'node:fs/promises';
import { expect, test } from './flow';
import { button, press, toast } from './page';
import {
  agreeToTerms,
  chooseCharacter,
  endSessionAndReturn,
  game,
  NEW_PASSWORD,
  typeNewUser,
  typeSignIn,
} from './people';

/** The next file can't be handed to the browser. */
function failOnce() {
  const { createObjectURL } = URL;
  URL.createObjectURL = () => {
    URL.createObjectURL = createObjectURL;
    throw new Error('The disk is full');
  };
}

test('the home page offers the key file until there is a copy, which signs in on another phone', async ({
  page,
  bench,
  browser,
}) => {
  const start = `${bench.origin}/app/#session`;
  await agreeToTerms(page, start);
  await typeNewUser(page, 'newcomer1');
  await page.getByTestId('register').click();
  await press(page, 'Later');
  await chooseCharacter(page);

  const share = button(page, 'Share with');
  const visitHome = async () => {
    await press(page, 'Open the main pages');
    await expect(page.getByRole('link', { name: 'Settings' })).toBeAttached();
  };
  const visitAgain = async () => {
    await press(page, 'Back to the game');
    await visitHome();
  };
  await visitHome();
  await press(page, 'Later');

  await visitAgain();
  await page.evaluate(failOnce);
  await share.click();
  await expect(toast(page)).toHaveText('Errors, contact admin for support');

  await visitAgain();
  await share.click();
  await press(page, 'No');

  await visitAgain();
  const download = page.waitForEvent('download');
  await share.click();
  const copy = await download;
  await press(page, 'Yes');

  await visitAgain();
  await page.waitForTimeout(500);
  await expect(share).toBeHidden();

  const phone = await browser.newPage();
  await phone.goto(start);
  await typeSignIn(phone, 'newcomer1', NEW_PASSWORD);
  await press(phone, 'Later');
  await expect(game(phone)).toBeVisible();
  const file = [`/keys/${copy.suggestedFilename()}`, await readFile(await copy.path(), 'utf8')];
  await phone.evaluate(`writeFile(...${JSON.stringify(file)})`);
  await endSessionAndReturn(phone);
  await phone.close();
});
