import type { Page } from '@playwright/test';
import type { Fault } from '../services/server/testControls';
import { holdRequests } from './failures';
import { control, expect, test } from './flow';
import { button, mainTab, press } from './page';
import { signInAs } from './people';

const signIn = (page: Page) => page.getByTestId('signIn');

const breakServices = (page: Page, origin: string, faults: Record<string, Fault>) =>
  control(page, origin, 'faults', faults);

test('on a new phone the sign-in opens, and the log has only a line about updates', async ({
  page,
  app,
}) => {
  const lines: string[] = [];
  page.on('console', (line) => line.type() === 'log' && lines.push(line.text()));
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toBeVisible();
  expect(lines).toEqual(['[update] onNextStart onAppStart']);
  // The browser's database engine only runs in an isolated page.
  expect(await page.evaluate(() => crossOriginIsolated)).toBe(true);
});

test('the app starts in the language chosen last time, also in an earlier version', async ({
  page,
  app,
}) => {
  await page.goto(`${app.origin}/nothing-here`);
  await page.evaluate(async () => {
    localStorage.setItem('APP_LANGUAGE', 'es');
    localStorage.setItem('settings of another app', 'stay');
    const opening = indexedDB.open('velmora', 1);
    opening.onupgradeneeded = () => {
      for (const name of ['keys', 'entries', 'files']) opening.result.createObjectStore(name);
    };
    await new Promise((resolve) => {
      opening.onsuccess = resolve;
    });
    opening.result.close();
  });
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toHaveText(/iniciar sesión/i);
  const left = await page.evaluate(() => ({ ...localStorage }));
  expect(left).toEqual({ 'settings of another app': 'stay' });
});

test('without a connection the app says so and closes', async ({ page, app }) => {
  await page.route('**/api/**', (request) => request.abort());
  await page.goto(`${app.origin}/app/`);
  await expect(page.getByText('No connection')).toBeVisible();
  await press(page, 'Ok');
  await expect(signIn(page)).toBeHidden();
  await expect(page.getByRole('button')).toHaveCount(0);
});

test('a wrong clock is reported in the language of the phone', async ({ browser, app }) => {
  const context = await browser.newContext({ locale: 'es-MX' });
  const page = await context.newPage();
  await control(page, app.origin, 'clock', { now: Date.now() + 400_000 });
  await page.goto(`${app.origin}/app/`);
  await expect(page.getByRole('alertdialog')).toContainText('hora');
  await context.close();
});

test('the start goes on if services fail or never answer', async ({ page, app }) => {
  await breakServices(page, app.origin, {
    '/api/settings/values': { status: 503 },
    '/api/version/check': { delay: 60_000 },
  });
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toBeVisible();
});

test('the start asks all that it has to know at once, so a slow line costs it one wait', async ({
  page,
  app,
}) => {
  const asked = new Set<string>();
  const release = await holdRequests(page, '**/api/**');
  page.on('request', (request) => asked.add(new URL(request.url()).pathname));
  await page.goto(`${app.origin}/app/`);
  const start = ['settings/values', 'version/check', 'reachable', 'clock/1'];
  await expect
    .poll(() => start.filter((path) => asked.has(`/api/${path}`)), { timeout: 4000 })
    .toEqual(start);
  release();
  await expect(signIn(page)).toBeVisible();
});

test('a start that can ask no clock goes on, since nobody knows that the phone’s is wrong', async ({
  page,
  app,
}) => {
  await page.route('**/api/clock/*', (route) => route.abort());
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toBeVisible();
});

for (const choice of ['Later', 'Update']) {
  test(`the start waits until the user has answered the offer of an update: ${choice}`, async ({
    page,
    app,
  }) => {
    await page.route('**/api/version/check', (request) =>
      request.fulfill({ json: { success: true, data: { updateVersion: true } } }),
    );
    await page.goto(`${app.origin}/app/`);
    await expect(page.getByText('New version is available. Please update!')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(signIn(page)).toBeHidden();
    await page.getByRole('button', { name: choice }).click();
    await expect(signIn(page)).toBeVisible();
  });
}

test('each screen waits only for its own code, and loads it again if that failed', async ({
  page,
  app,
}) => {
  const [signInCode, termsCode] = ['**/SignInNavigator-*.js', '**/TermsAgreementPage-*.js'];
  for (const code of [signInCode, termsCode]) await page.route(code, (request) => request.abort());
  await page.goto(`${app.origin}/app/`);
  // The page's own loading picture has this id. The app replaces it with the same picture.
  await expect(page.locator('#start')).toHaveCount(0);
  await expect(page.getByRole('img', { name: 'Velmora' })).toBeVisible();

  await page.unroute(signInCode);
  await expect(signIn(page)).toBeVisible();
  await page.getByTestId('newAccount').click();
  await expect(signIn(page)).toBeHidden();
  // The ring shows that something is on its way.
  await expect(page.getByRole('progressbar', { name: 'Processing' })).toBeInViewport();

  await page.unroute(termsCode);
  await expect(button(page, 'Accept')).toBeVisible();
});

test('the game opens without the code of the main pages, which loads while the user plays', async ({
  page,
  app,
}) => {
  const mainPages = '**/MainTabNavigator-*.js';
  await page.route(mainPages, (request) => request.abort());
  const isRequested = page.waitForRequest(mainPages);
  await signInAs(page, app.origin, 'alice');
  await expect(button(page, 'Upgrade your home')).toBeVisible();
  await page.getByRole('tab', { name: 'Spin' }).click();
  await expect(button(page, 'SPIN')).toBeVisible();
  await isRequested;
});

test('while the user types, the engine of the database loads', async ({ page, app }) => {
  const engine = page.waitForRequest('**/*.wasm');
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toBeVisible();
  await engine;
});

test('the app runs in one tab, and moves to the next when that one is closed', async ({
  page,
  context,
  app,
}) => {
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toBeVisible();
  const second = await context.newPage();
  await second.goto(`${app.origin}/app/`);
  await expect(second.getByText('open in another tab')).toBeVisible();
  await page.reload();
  await expect(signIn(second)).toBeVisible();
  await second.close();
  await expect(signIn(page)).toBeVisible();
});

/** Begins or ends them. */
const OUTAGES: Record<string, (page: Page, isOut: boolean) => Promise<unknown>> = {
  'without a connection': (page, isOut) => page.context().setOffline(isOut),
  'while a gateway answers in place of the services': (page, isOut) =>
    isOut
      ? page.route('**/app/**', (route) => route.fulfill({ status: 502 }))
      : page.unroute('**/app/**'),
};

for (const [when, setOutage] of Object.entries(OUTAGES)) {
  test(`${when}, a screen whose code has yet to load leaves the page as it is`, async ({
    page,
    app,
  }) => {
    await signInAs(page, app.origin, 'alice');
    await press(page, 'Open the main pages');
    // The code of the main pages is there by now, and that of the wallet isn't.
    await expect(mainTab(page, 'Assets')).toBeVisible();
    await setOutage(page, true);
    await mainTab(page, 'Assets').click();
    // By then it has tried twice.
    await page.waitForTimeout(5000);
    await setOutage(page, false);
    await expect(button(page, 'Exchange')).toBeVisible();
  });
}

const OTHER_ANSWERS = {
  'is gone with an earlier build': { status: 404 },
  'comes as the sign-in page of a network': { contentType: 'text/html', body: '<html></html>' },
};

for (const [how, answer] of Object.entries(OTHER_ANSWERS)) {
  test(`a screen whose code ${how} opens after the page has loaded anew`, async ({ page, app }) => {
    const code = '**/WalletStack-*.js';
    await signInAs(page, app.origin, 'alice');
    await press(page, 'Open the main pages');
    await page.route(code, (route) => route.fulfill(answer));
    const isLoadedAnew = page.waitForEvent('domcontentloaded');
    await mainTab(page, 'Assets').click();
    await isLoadedAnew;
    await page.unroute(code);
    await press(page, 'Open the main pages');
    await mainTab(page, 'Assets').click();
    await expect(button(page, 'Exchange')).toBeVisible();
  });
}

test('a swipe does not move the page to what still slides in from the side', async ({
  page,
  app,
}) => {
  await page.goto(`${app.origin}/app/`);
  await expect(signIn(page)).toBeVisible();
  const moved = await page.evaluate(() => {
    const arriving = document.querySelector<HTMLElement>('#root > *');
    if (arriving) arriving.style.transform = 'translateX(200px)';
    const window = document.scrollingElement;
    window?.scrollTo(100, 0);
    return window?.scrollLeft;
  });
  expect(moved).toBe(0);
});
