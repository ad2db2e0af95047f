import type { Page } from '@playwright/test';
import { chromiumPath } from '../tools/chromium';
import { FAILURES, holdRequests } from './failures';
import { expect, loseAnswer, stopClock, test } from './flow';
import { button, mainTab, press, toast } from './page';
import {
  agreeToTerms,
  chooseCharacter,
  confirmNewAddress,
  type DemoUser,
  game,
  signInAs,
  typeNewUser,
} from './people';

const CAMERA = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];
test.use({ launchOptions: { executablePath: chromiumPath(), args: CAMERA } });

const UPLOAD = '**/api/kyc/photos';

const atHome = (page: Page) => expect(button(page, 'Back to the game')).toBeVisible();

async function startVerification(page: Page): Promise<void> {
  await expect(page.getByTestId('jewel5')).toBeVisible();
  await page.getByTestId('jewels').click();
  await press(page, 'KYC Action');
}

async function openVerification(page: Page, origin: string, userId: DemoUser): Promise<void> {
  await signInAs(page, origin, userId);
  await press(page, 'Open the main pages');
  await startVerification(page);
}

async function agree(page: Page): Promise<void> {
  await expect(button(page, 'Agree')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await press(page, 'Agree');
}

/** From the pose to the choice of the document. */
const takePersonalPhotos = (page: Page) =>
  press(page, 'Got it', 'Next', 'Take the photo', 'Yes', 'Next', 'Take the photo', 'Yes');

async function takePassportPhoto(page: Page): Promise<void> {
  await page.getByRole('radio', { name: /One side/ }).click();
  await press(page, 'Next', 'Next', 'Take the photo');
}

/** The chosen document is drawn larger, but keeps its place at the start of the line. */
async function chooseCard(page: Page): Promise<void> {
  const card = page.getByRole('radio', { name: /Two sides/ });
  const edges = async () => {
    const { x = 0, width = 0 } = (await card.boundingBox()) ?? {};
    return { start: Math.round(x), width: Math.round(width) };
  };
  const { start, width } = await edges();
  await card.click();
  await expect.poll(edges).toEqual({ start, width: Math.round(width * 1.2) });
}

/** Decides on an application, as a person at the service would. */
async function decide(page: Page, origin: string, verdict: string, reason?: string) {
  const desk = await page.context().newPage();
  await desk.goto(`${origin}/outbox`);
  if (reason) await desk.getByRole('combobox').selectOption(reason);
  await desk.getByRole('button', { name: verdict }).click();
  await expect(desk.getByRole('button', { name: verdict })).toBeHidden();
  await desk.close();
}

test('both sides of a card are sent, after a photo taken again and two failed uploads', async ({
  page,
  app,
}) => {
  await openVerification(page, app.origin, 'julia');
  await agree(page);
  await press(page, 'Got it', 'Next', 'Take the photo', 'No', 'Take the photo', 'Yes');
  await press(page, 'Next', 'Take the photo', 'Yes');
  await chooseCard(page);
  await press(page, 'Next', 'Next', 'Take the photo', 'Yes', 'Next', 'Take the photo', 'Yes');

  await stopClock(page, new Date().setUTCHours(23, 59, 0, 0));
  await press(page, 'Submit');
  await expect(toast(page)).toHaveText('Please try again after 4 minutes.');
  await stopClock(page, Date.now());
  await page.route(UPLOAD, FAILURES['meets a service that is down'], { times: 1 });
  await press(page, 'Submit');
  await expect(toast(page)).toHaveText('503 Out of order.');
  await loseAnswer(page, UPLOAD);
  await press(page, 'Submit');
  await expect(toast(page)).toContainText('network');
  const sent = page.waitForRequest(UPLOAD);
  await press(page, 'Submit');
  const form = (await sent).postDataBuffer()?.toString('latin1') ?? '';
  expect([...form.matchAll(/; name="(\w+)"/g)].map(([, name]) => name)).toEqual([
    ...['action', 'selfie', 'front', 'back'],
  ]);

  await expect(page.getByText('Every step of your application is done.')).toBeVisible();
  await press(page, 'Ok', 'Processing', 'Withdraw photos', 'Confirm');
  await expect(page.getByTestId('jewels')).toBeVisible();
});

test('photos get through a line on which they take minutes', async ({ page, app, context }) => {
  await page.clock.install({ time: Date.now() });
  await openVerification(page, app.origin, 'julia');
  await agree(page);
  await takePersonalPhotos(page);
  await takePassportPhoto(page);

  const network = await context.newCDPSession(page);
  const line = { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: 10_000 };
  await network.send('Network.emulateNetworkConditions', line);
  await press(page, 'Submit');
  // For the app, 25 seconds pass from one piece to the next.
  for (let piece = 0; piece < 4; piece += 1) {
    await page.waitForTimeout(2000);
    await page.clock.fastForward(25_000);
  }
  await network.send('Network.emulateNetworkConditions', { ...line, uploadThroughput: -1 });
  await expect(page.getByText('Every step of your application is done.')).toBeVisible();
});

test('every step has a way back, also without the camera and without an answer', async ({
  page,
  app,
}) => {
  await page.addInitScript(() => {
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    let isAllowed = false;
    mediaDevices.getUserMedia = async (wanted) => {
      if (isAllowed) return open(wanted);
      isAllowed = true;
      throw new DOMException('', 'NotAllowedError');
    };
  });
  await openVerification(page, app.origin, 'julia');
  await agree(page);
  await press(page, 'Got it', 'Next');
  await expect(page.getByText('Velmora needs the camera')).toBeVisible();
  await press(page, 'Please try again', 'Take the photo', 'Yes');
  // From the selfie back to the terms, and out.
  for (const way of ['Back', 'No', 'Back', 'Got it', 'Back']) await press(page, way);
  await expect(button(page, 'Agree')).toBeDisabled();
  await page.keyboard.press('Escape');
  await atHome(page);

  await stopClock(page, new Date().setUTCHours(23, 59, 0, 0));
  await startVerification(page);
  await expect(toast(page)).toHaveText('Please try again after 4 minutes.');
  await atHome(page);
  await stopClock(page, Date.now());

  await page.route('**/api/kyc/status', (route) => route.abort());
  await startVerification(page);
  await expect(toast(page)).toHaveText('Error, please try again later!');
  await atHome(page);
});

test('a user from Nigeria gives a number first', async ({ page, app }) => {
  await openVerification(page, app.origin, 'chidi');
  await press(page, 'Use my NIN');
  await page.getByPlaceholder('NIN').fill('0123 4567');
  await page.getByPlaceholder('Phone number').fill('08031234567');
  await press(page, 'Send');
  await expect(toast(page)).toHaveText('This is no valid identity number.');
  await page.getByPlaceholder('NIN').fill('01234567');
  await page.route('**/identity-number', FAILURES['gets no answer'], { times: 1 });
  await press(page, 'Send');
  await expect(toast(page)).toContainText('network');
  await press(page, 'Send');

  await agree(page);
  await takePersonalPhotos(page);
  await expect(page.getByRole('radio')).toHaveCount(1);
  await takePassportPhoto(page);
  await press(page, 'Submit', 'Ok');
  await expect(button(page, 'Processing')).toBeVisible();
});

test('refused photos are explained, and the result of new ones is told before they are withdrawn', async ({
  page,
  app,
}) => {
  await signInAs(page, app.origin, 'kevin');
  await press(page, 'Open the main pages');
  await expect(button(page, 'Processing')).toBeVisible();
  await mainTab(page, 'Assets').click();
  await decide(page, app.origin, 'Refuse kevin', 'The face is covered');
  await press(page, 'Home', 'Re-register KYC');
  await expect(page.getByText('You took a picture while wearing a medical mask')).toBeVisible();
  await press(page, 'Re-register KYC', 'Got it', 'Back', 'Re-register KYC');
  await takePersonalPhotos(page);
  await takePassportPhoto(page);
  await press(page, 'Submit', 'Ok', 'Processing', 'Withdraw photos');
  await decide(page, app.origin, 'Accept kevin');
  await press(page, 'Confirm');
  await expect(page.getByText('Your identity is verified.')).toBeVisible();
  await press(page, 'Ok');
  await atHome(page);
  await expect(page.getByTestId('jewels')).toBeHidden();
});

const waysAfterALostWithdrawal = {
  'the user withdraws them again': (page: Page) => press(page, 'Withdraw photos', 'Confirm'),
  'the app starts again': async (page: Page) => {
    const result = page.waitForResponse('**/account-info');
    await page.reload();
    await result;
    await press(page, 'Open the main pages');
  },
};

for (const [when, goOn] of Object.entries(waysAfterALostWithdrawal)) {
  test(`photos whose withdrawal got no answer are not told as refused when ${when}`, async ({
    page,
    app,
  }) => {
    await signInAs(page, app.origin, 'kevin');
    await press(page, 'Open the main pages', 'Processing', 'Withdraw photos');
    await loseAnswer(page, '**/api/kyc/withdraw');
    await press(page, 'Confirm');
    await expect(toast(page)).toBeVisible();
    await goOn(page);
    await atHome(page);
    await expect(button(page, 'Processing')).toBeHidden();
    await expect(page.getByText('Your identity could not be verified.')).toBeHidden();
  });
}

test('a new user is verified, and opens the land', async ({ page, app }) => {
  await agreeToTerms(page, `${app.origin}/app/`);
  await typeNewUser(page, 'newcomer1');
  await page.getByTestId('register').click();
  await confirmNewAddress(page, app.origin);
  await expect(game(page)).toBeVisible();
  await chooseCharacter(page);
  await press(page, 'Open the main pages', 'Later');
  await mainTab(page, 'Land').click();
  // Her address is confirmed, so the toast doesn't ask for one.
  await expect(toast(page)).toContainText('KYC means that you verify your identity');

  await page.getByRole('link', { name: 'KYC Action' }).click();
  await expect(toast(page)).toBeHidden();
  await agree(page);
  await takePersonalPhotos(page);
  await takePassportPhoto(page);
  await press(page, 'Submit', 'Ok');
  await decide(page, app.origin, 'Accept newcomer1');

  const showResult = await holdRequests(page, '**/account-info');
  await page.reload();
  await press(page, 'Open the main pages');
  await expect(page.getByText('Key file backup')).toBeVisible();
  showResult();
  await expect(page.getByText('Your identity is verified.')).toBeVisible();
  await page.waitForTimeout(500);
  // The home page of verified users offers the backup again, once the result has been read.
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await press(page, 'Ok', 'Later');
  await mainTab(page, 'Land').click();
  await expect(page.getByTestId('landMenu')).toBeVisible();
});
