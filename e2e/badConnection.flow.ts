import type { Locator, Page } from '@playwright/test';
import { FAILURES, type Failure } from './failures';
import { expect, test } from './flow';
import { button, mainTab, press, toast } from './page';
import { agreeToTerms, mailedCode, signInAs } from './people';

const SERVICES = '**/api/**';

/** Every request that a new user sends between the terms and the game. */
const REQUESTS = [
  'main/register/check-id',
  'main/register',
  'main/email/code',
  'main/email/verify',
  'game/get-user',
  'game/choose-user',
];

/** What the user has to do then: wait, press again, or also type again what was refused. */
const REMEDIES: [Failure, 'wait' | 'press' | 'type'][] = [
  ['is answered late', 'wait'],
  ['gets no answer', 'press'],
  ['is carried out, but its answer is lost', 'press'],
  ['meets a service that is down', 'press'],
  ['is refused', 'type'],
  ['is refused with the status of a success', 'type'],
];

/** Makes each request fail at its first try. Gives those that have failed so far. */
async function failOnce(page: Page, how: Failure): Promise<Set<string>> {
  const failed = new Set<string>();
  await page.route(SERVICES, (route) => {
    const path = new URL(route.request().url()).pathname.replace('/api/', '');
    if (!REQUESTS.includes(path) || failed.has(path)) return route.fallback();
    failed.add(path);
    return FAILURES[how](route);
  });
  return failed;
}

for (const [how, remedy] of REMEDIES) {
  test(`a new user gets into the game although each request first ${how}`, async ({
    page,
    app,
  }) => {
    /** Types and presses. The user must be told of the failure, and the next page must come. */
    const send = async (type: () => Promise<void>, submit: Locator, next: Locator) => {
      await type();
      await submit.click();
      if (remedy !== 'wait') {
        await expect(toast(page)).toHaveText(/\w+/);
        if (remedy === 'type') await type();
        await submit.click();
      }
      await expect(next).toBeVisible();
    };
    const typeInto = async (testId: string, text: string) => {
      await page.getByTestId(testId).clear();
      await page.getByTestId(testId).fill(text);
    };

    await agreeToTerms(page, `${app.origin}/app/`);
    const failed = await failOnce(page, how);

    const typeId = () => typeInto('registerId', 'newcomer1');
    await send(typeId, page.getByTestId('registerCheckId'), page.getByText('V', { exact: true }));
    const typePassword = async () => {
      await typeInto('registerPassword', 'sunny2026');
      await typeInto('registerPasswordAgain', 'sunny2026');
    };
    await send(typePassword, page.getByTestId('register'), page.getByTestId('email'));

    const typeAddress = async () => {
      await typeInto('email', 'new@velmora.example');
      await typeInto('emailAgain', 'new@velmora.example');
    };
    await send(typeAddress, button(page, 'Send'), page.getByTestId('emailCode'));
    const typeCode = async () => typeInto('emailCodeInput', await mailedCode(page, app.origin));
    await send(typeCode, button(page, 'Confirm'), page.getByTestId('emailDone'));
    await press(page, 'Confirm');

    // The game loads without a press, also after a failure.
    const choose = () => page.getByRole('radio', { name: 'Boy' }).click();
    await send(choose, button(page, 'Start the game'), page.getByRole('tab', { name: 'Home' }));
    expect([...failed]).toEqual(REQUESTS);
  });
}

/** A page that shows what only a service knows. */
interface FetchedPage {
  open: (page: Page) => Promise<void>;
  /** Where that stands. */
  place: (page: Page) => Locator;
  /** What stands there while nobody knows, and once the service has answered. */
  unknown: string | RegExp;
  known: RegExp;
}

const openInWallet = (name: string) => async (page: Page) => {
  await mainTab(page, 'Assets').click();
  await press(page, name);
};

const PAGES: Record<string, FetchedPage> = {
  'the invited list': {
    open: (page) => mainTab(page, 'Invited list').click(),
    place: (page) => page.getByTestId('invitedTotal'),
    unknown: 'Total-',
    known: /^Total[1-9].*ϟ$/,
  },
  'a transfer': {
    open: openInWallet('sKova'),
    place: (page) => page.getByTestId('balance'),
    unknown: '-',
    known: /^[1-9].*ϟ$/,
  },
  'an exchange': {
    open: openInWallet('Exchange'),
    place: (page) => page.getByTestId('toAfter'),
    unknown: '-',
    known: /^[1-9].*ϟ$/,
  },
  'the Trelpings': {
    open: openInWallet('Trelping'),
    place: (page) =>
      page
        .getByText(/network/)
        .or(page.getByTestId('trelpingRow'))
        .first(),
    unknown: /network/,
    known: /ϟ$/,
  },
};

for (const [name, { open, place, unknown, known }] of Object.entries(PAGES)) {
  test(`without a connection ${name} can’t be known, and shows by itself once there is one`, async ({
    page,
    app,
  }) => {
    await signInAs(page, app.origin, 'alice');
    await press(page, 'Open the main pages');
    await page.route(SERVICES, FAILURES['gets no answer']);
    await open(page);
    await expect(place(page)).toHaveText(unknown);
    await page.unroute(SERVICES);
    await expect(place(page)).toHaveText(known);
  });
}
