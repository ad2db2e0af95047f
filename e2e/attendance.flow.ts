/*
 * Checks the attendance page: one stamp for each day in UTC, the score that follows from it, and
 * how the page recovers from failures. Most tests sign in as bruno through `openAttendance` and
 * press the stamp, which disappears once the day is stamped. Tests about dates set the clocks of
 * the server and the browser to the same instant, since both take part in deciding which day it
 * is. The last test uses the bench page instead.
 */
import type { Page } from '@playwright/test';
import { mainRoutes } from '@/api/contract/accountRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { DAY_MS } from '@/rules/dates';
import { FAILURES } from './failures';
import { ATTENDANCE, control, expect, loseAnswer, test } from './flow';
import { announcement, button, mainTab, press, toast } from './page';
import { signInAs } from './people';

/**
 * The stars in front let the pattern match whatever origin the server has.
 */
const CHECK_IN = `**${SERVICE_PATHS.main}${mainRoutes.checkIn.path}`;

const stamp = (page: Page) => page.getByTestId('checkIn');
const reminder = (page: Page) => page.getByText('Check attendance now.');
const expectScore = (page: Page, score: number) =>
  expect(page.getByRole('heading', { name: 'Attendance score' })).toHaveText(
    `Attendance score: ${score}`,
  );

/** Bruno has never checked in. */
async function openAttendance(page: Page, origin: string): Promise<void> {
  // Lifts the routing of these requests before the sign-in, so that the first ones of the app
  // already reach the server.
  await page.unroute(ATTENDANCE);
  await signInAs(page, origin, 'bruno');
  await press(page, 'Later', 'Open the main pages');
  await page.getByRole('dialog').getByRole('button', { name: 'Attendance' }).click();
  await expectScore(page, 100);
}

/**
 * The time zone is fixed because the page counts in UTC; in the machine's own zone the name could
 * be that of the month before or after.
 */
const monthName = (instant: number) =>
  new Date(instant).toLocaleDateString('en-US', {
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });

const [year, month] = [new Date().getUTCFullYear(), new Date().getUTCMonth()];

// In both places it is another month than in UTC.
for (const [timezoneId, start] of [
  ['Pacific/Kiritimati', Date.UTC(year, month + 2, 0, 15)],
  ['Pacific/Honolulu', Date.UTC(year, month + 1, 1, 5)],
] as const) {
  // Day 0 is the last day of the month before, so the first instant is 15:00 UTC on the last day
  // of next month. Kiritimati is 14 hours ahead and already has the 1st. The second is 05:00 UTC
  // on the 1st of next month, when Honolulu, 10 hours behind, still has the evening of the day
  // before.
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('each day in UTC is stamped once, and a missed one costs points', async ({
      page,
      app,
    }) => {
      const told = await announcement(page);
      // Moves the server first and then the page, so the page never shows a day that the server
      // has not reached.
      const goTo = async (now: number) => {
        await control(page, app.origin, 'clock', { now });
        await page.clock.setFixedTime(now);
      };
      const checkIn = async (score: number) => {
        await stamp(page).click();
        await expect(stamp(page)).toBeHidden();
        await expectScore(page, score);
        await expect(told).toHaveText(`Attendance: Success. Attendance score: ${score}`);
      };
      /** Goes to the home page, where the reminder leads back on a new day. */
      const comeBackAt = async (now: number) => {
        await goTo(now);
        await press(page, 'Home');
        await page.getByRole('dialog').getByRole('button', { name: 'Attendance' }).click();
      };
      await goTo(start);
      await openAttendance(page, app.origin);
      await expect(page.getByRole('heading', { name: monthName(start) })).toBeVisible();
      // Has to listen before the stamp is pressed. The user and token in this request are needed
      // again at the end.
      const sent = page.waitForRequest(CHECK_IN);
      await checkIn(100);

      // Neither the home page nor the next run of the app asks for a second stamp.
      await press(page, 'Home');
      await expect(button(page, 'Back to the game')).toBeVisible();
      await expect(reminder(page)).toBeHidden();
      await page.reload();
      await press(page, 'Later', 'Open the main pages');
      // The page compares the clocks, and then asks for the date. They may not change in between.
      const isDateKnown = page.waitForResponse(
        (response) =>
          response.url().includes(SERVICE_PATHS.clock) && response.request().method() === 'POST',
      );
      await mainTab(page, 'Attendance').click();
      // Moving on earlier would let the next step change the clocks between the two requests.
      await isDateKnown;
      await expectScore(page, 100);
      await expect(stamp(page)).toBeHidden();

      // The stamps have no button to check in, so the next day opens with the calendar again.
      await page.getByRole('switch').click();
      await comeBackAt(start + DAY_MS);
      // The first stamp left the score at 100; one on the following day adds 2.
      await checkIn(102);
      await comeBackAt(start + 3 * DAY_MS);
      // One day was left out, which takes 3 points from the 102 before the new stamp adds 2 again.
      await expectScore(page, 99);
      await checkIn(101);

      // Asks the server itself with the user's own token, to show that 101 is the stored score and
      // not just a sum made by the page.
      const { userId, token } = (await sent).postDataJSON();
      const answer = await page.request.post(
        app.origin + SERVICE_PATHS.main + mainRoutes.score.path,
        { data: { userId, token } },
      );
      expect(await answer.json()).toMatchObject({ data: { score: 101 } });
    });
  });
}

test('without a connection the page says so in the place of the stamp, and has it once the line is back', async ({
  page,
  app,
}) => {
  await page.unroute(ATTENDANCE);
  await signInAs(page, app.origin, 'bruno');
  await press(page, 'Later', 'Open the main pages');
  const toAttendance = page.getByRole('dialog').getByRole('button', { name: 'Attendance' });
  // The home page needs the server for this reminder, so the connection may fail only after it is
  // shown.
  await expect(toAttendance).toBeVisible();
  await page.route('**/api/**', FAILURES['gets no answer']);
  await toAttendance.click();
  await expect(page.getByText('Please check time or network in your device')).toBeVisible();
  // The failure is told within the page alone, with neither a toast nor a dialog on top of it.
  await expect(toast(page)).toBeHidden();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(stamp(page)).toBeHidden();

  await page.unroute('**/api/**');
  // The click waits for the stamp to appear. Nothing was pressed to reload, so the page has to
  // notice by itself that the connection is back.
  await stamp(page).click();
  await expect(stamp(page)).toBeHidden();
  await expectScore(page, 100);
});

test('a check-in that fails in any way is told, and the same press works again', async ({
  page,
  app,
}) => {
  await openAttendance(page, app.origin);
  // The third failure leaves the check-in stored on the server although the page has heard nothing
  // of it. The presses after it therefore repeat a check-in that already counts.
  const told = [
    ['gets no answer', /network/],
    ['is refused', 'Not now.'],
    ['is carried out, but its answer is lost', /network/],
    ['meets a service that is down', 'Out of order.'],
  ] as const;
  for (const [how, message] of told) {
    // With `times: 1` the failure hits a single request, and the next press meets only its own.
    await page.route(CHECK_IN, FAILURES[how], { times: 1 });
    await stamp(page).click();
    await expect(toast(page)).toHaveText(message);
  }
  // This press reaches the server, which has the day's check-in already. It must be taken as a
  // success and leave the score at 100.
  await stamp(page).click();
  await expect(stamp(page)).toBeHidden();
  await expectScore(page, 100);
});

test('a reload finds the check-in whose answer got lost', async ({ page, app }) => {
  await openAttendance(page, app.origin);
  // The check-in counts on the server, but the page still shows its stamp until it loads the
  // attendance again.
  await loseAnswer(page, CHECK_IN);
  await stamp(page).click();
  await expect(toast(page)).toContainText('network');
  const reload = button(page, 'Refresh Attendance');
  await reload.click();
  await expect(stamp(page)).toBeHidden();
  await expectScore(page, 100);
  // The button rests for a while after each use, which is why the next step needs another way to
  // reload.
  await expect(reload).toBeDisabled();

  // During the button’s cooldown, three presses on the 7th reload too.
  const asked = page.waitForRequest(ATTENDANCE);
  // An exact match keeps 17 and 27 out.
  const seventh = page.getByText('7', { exact: true });
  for (let press = 0; press < 3; press++) await seventh.click();
  await asked;
});

test('a page that stays open turns to the new month, and offers its first stamp', async ({
  page,
  app,
}) => {
  // Ten minutes before the next month begins in UTC.
  const evening = Date.UTC(year, month + 1) - 600_000;
  await control(page, app.origin, 'clock', { now: evening });
  await page.clock.install({ time: evening });
  await openAttendance(page, app.origin);
  await stamp(page).click();
  await expect(stamp(page)).toBeHidden();

  // 780 seconds are 13 minutes, so the clocks end 3 minutes into the new month.
  const forward = 780_000;
  await control(page, app.origin, 'clock', { forward });
  await page.clock.fastForward(forward);
  await expect(page.getByRole('heading', { name: monthName(evening + forward) })).toBeVisible();
  await stamp(page).click();
  // No day lies between the two stamps, so the change of month costs nothing and the second one
  // adds 2 to 100.
  await expectScore(page, 102);
});

test('the stamps show the month of the calendar in its place, until the next visit', async ({
  page,
  app,
}) => {
  await openAttendance(page, app.origin);
  const title = (away: number) =>
    page.getByRole('heading', { name: monthName(Date.UTC(year, month + away, 15)), exact: true });
  const note = page.getByText('The attendance standard time');
  const otherView = page.getByRole('switch');

  // The calendar's button for the previous month bears the name of that month.
  await press(page, monthName(Date.UTC(year, month - 1, 15)));
  await expect(title(-1)).toBeVisible();
  // The note moves if the calendar and the stamps take up different heights, so an equal box shows
  // that switching shifts nothing.
  const place = await note.boundingBox();
  await otherView.click();
  await expect(title(-1)).toBeVisible();
  expect(await note.boundingBox()).toEqual(place);
  await otherView.click();
  await expect(title(-1)).toBeVisible();

  // Leaving the page forgets the chosen month, and the next visit begins with the current one.
  await press(page, 'Home');
  await mainTab(page, 'Attendance').click();
  await expect(title(0)).toBeVisible();
});

test('the stamp for an advertisement tells what it has brought', async ({ page, bench }) => {
  // The part after `#` chooses the test page, so no sign-in is needed.
  await page.goto(`${bench.origin}/app/#attendance`);
  await press(page, 'Watch ad');
  await expect(page.getByText('You have just received 1 attendance point.')).toBeVisible();
  await press(page, 'Ok');
  await expect(page.getByText('You have just received')).toBeHidden();
});
