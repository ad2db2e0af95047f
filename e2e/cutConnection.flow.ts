import type { Page } from '@playwright/test';
import { FAILURES } from './failures';
import { expect, test } from './flow';
import { mainTab, press } from './page';
import { signInAs } from './people';

const SERVICES = '**/api/**';

interface CutPage {
  open: (page: Page) => Promise<void>;
  /** Where the page shows what only a service knows. */
  place: (page: Page) => ReturnType<Page['locator']>;
  /** What stands there while nobody knows, and once the service has answered. */
  unknown: string | RegExp;
  known: RegExp;
}

const openInWallet = (name: string) => async (page: Page) => {
  await mainTab(page, 'Assets').click();
  await press(page, name);
};

const PAGES: Record<string, CutPage> = {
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
