import { readFile } from 'node:fs/promises';
import { demoKeys } from '../services/demo/people';
import { expect, test } from './flow';
import { game, passwordOf, typeSignIn } from './people';

test('the key file is offered until the user has a copy, which signs them in on another phone', async ({
  page,
  bench,
  browser,
}) => {
  const visit = page.getByRole('button', { name: 'Visit' });
  const share = page.getByRole('button', { name: 'Share with' });
  const answer = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.goto(`${bench.origin}/app/#keyBackup`);
  await expect(visit).toBeVisible();
  await page.evaluate(`holdKeys(${JSON.stringify({ account: 'alice', ...demoKeys('alice') })})`);

  await visit.click();
  await answer('Later');
  await visit.click();
  await page.evaluate(() => {
    const { createObjectURL } = URL;
    URL.createObjectURL = () => {
      URL.createObjectURL = createObjectURL;
      throw new Error('The disk is full');
    };
  });
  await share.click();
  await expect(page.getByRole('alert')).toHaveText('Errors, contact admin for support');
  await visit.click();
  await share.click();
  await answer('No');

  await visit.click();
  const download = page.waitForEvent('download');
  await share.click();
  const copy = await download;
  await answer('Yes');
  await expect(share).toBeHidden();
  await visit.click();
  await page.waitForTimeout(500);
  await expect(share).toBeHidden();

  const phone = await browser.newPage();
  await phone.goto(`${bench.origin}/app/#session`);
  await typeSignIn(phone, 'alice', passwordOf('alice'));
  await expect(game(phone)).toBeVisible();
  const file = [`/keys/${copy.suggestedFilename()}`, await readFile(await copy.path(), 'utf8')];
  await phone.evaluate(`writeFile(...${JSON.stringify(file)})`);
  await phone.evaluate('endSession()');
  await expect(phone.getByTestId('signInId')).toBeVisible();
  await expect(game(phone)).toBeVisible();
  await phone.close();
});
