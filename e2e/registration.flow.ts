import type { Page } from '@playwright/test';
import { control, expect, loseAnswer, stopClock, test } from './flow';
import { press, toast } from './page';
import {
  agreeToTerms,
  confirmNewAddress,
  endSessionAndReturn,
  game,
  signInElsewhere,
  typeNewUser,
} from './people';

const register = (page: Page) => page.getByTestId('register');

test('a new user accepts the terms, registers, confirms the address and stays signed in', async ({
  page,
  app,
}) => {
  await agreeToTerms(page, `${app.origin}/app/`);
  await typeNewUser(page, 'Newcomer1');
  await expect(page.getByTestId('registerId')).toHaveValue('newcomer1');
  await register(page).click();
  await confirmNewAddress(page, app.origin);
  await expect(game(page)).toBeVisible();

  await page.reload();
  await expect(game(page)).toBeVisible();
});

test('a taken ID, a failing service and midnight are reported, and what was typed stays', async ({
  page,
  app,
}) => {
  await agreeToTerms(page, `${app.origin}/app/`);
  await page.getByTestId('registerId').fill('alice');
  await page.getByTestId('registerCheckId').click();
  await expect(toast(page)).toHaveText('The ID is duplicated.');
  await expect(page.getByText('X', { exact: true })).toBeVisible();
  const id = page.getByTestId('registerId');
  await expect(id).toHaveAccessibleDescription('The ID is duplicated.');
  await id.press('End');
  await id.press('1');
  await expect(id).toHaveAccessibleDescription('');

  await typeNewUser(page, 'newcomer1');
  await control(page, app.origin, 'faults', { '/api/main/register': { status: 503 } });
  await register(page).click();
  await expect(toast(page)).toHaveText('Out of order.');

  const midnight = new Date().setUTCHours(23, 59, 0, 0);
  await stopClock(page, midnight);
  await register(page).click();
  await expect(toast(page)).toHaveText('Please try again after 4 minutes.');

  await stopClock(page, Date.now());
  await control(page, app.origin, 'faults', {});
  await register(page).click();
  await expect(page.getByTestId('emailEntry')).toBeVisible();
});

test('a double press sends one request, and an answer for another ID is ignored', async ({
  page,
  app,
}) => {
  let requests = 0;
  await page.route(/\/(register|check-id)$/, (route) => {
    requests += 1;
    return route.continue();
  });
  await agreeToTerms(page, `${app.origin}/app/`);
  await control(page, app.origin, 'faults', {
    '/api/main/register/check-id': { delay: 1000 },
    '/api/main/register': { delay: 1000 },
  });
  await page.getByTestId('registerId').fill('alice');
  await page.getByTestId('registerCheckId').dblclick();
  const answered = page.waitForResponse('**/check-id');
  await page.getByTestId('registerId').fill('newcomer1');
  await answered;
  await expect(page.getByTestId('registerCheckId')).toHaveText('Check');
  await expect(toast(page)).toBeHidden();
  expect(requests).toBe(1);

  await typeNewUser(page, 'newcomer1');
  await register(page).dblclick();
  await expect(page.getByTestId('emailEntry')).toBeVisible();
  expect(requests).toBe(3);
});

test('no key is lost when the answer to the registration is', async ({ page, bench }) => {
  await agreeToTerms(page, `${bench.origin}/app/#session`);
  await typeNewUser(page, 'newcomer1');
  await loseAnswer(page, '**/api/main/register');
  await register(page).click();
  await expect(toast(page)).toHaveText('Please check time or network in your device');
  await register(page).click();
  await press(page, 'Later');
  await expect(game(page)).toBeVisible();

  // The new key file signs the user in again, without typing.
  await endSessionAndReturn(page);
});

test('a whole profile is shown before it is sent', async ({ page, bench }) => {
  await page.goto(`${bench.origin}/app/#registration`);
  await expect(page.getByText('Nguyễn Thị Mai')).toBeVisible();
  await page.getByTestId('registerProfile').dblclick();
  await expect(page.getByTestId('emailEntry')).toBeVisible();

  await page.goto(`${bench.origin}/app/?again#registration`);
  await page.getByTestId('registerProfile').click();
  await expect(toast(page)).toHaveText('The ID is duplicated.');
  await expect(page.getByTestId('signIn')).toBeVisible();
});

test('an account without a profile gets one and new keys, and its user is signed in', async ({
  page,
  bench,
}) => {
  // The refusal has a token too, with which the profile can be completed.
  const token = await signInElsewhere(page, bench.origin, 'david');
  await page.goto(`${bench.origin}/app/?userId=david&token=${token}#registration`);
  const signIns: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/sign-in')) signIns.push(request.postDataJSON().userId);
  });
  await page.getByTestId('registerProfile').click();
  await expect(page.getByTestId('signInId')).toHaveValue('david');
  // The registration signs the user in, and then the sign-in page does so with the new key file.
  await expect.poll(() => signIns).toEqual(['david', 'david']);
});
