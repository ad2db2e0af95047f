import type { Page } from '@playwright/test';
import { mainRoutes } from '@/api/contract/accountRoutes';
import type { InvitedList } from '@/api/contract/records';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { FAILURES } from './failures';
import { expect, test } from './flow';
import { button, mainTab, press, toast } from './page';
import { agreeToTerms, signInAs, typeNewUser } from './people';

const LIST = `**${SERVICE_PATHS.main}${mainRoutes.invitedList.path}`;
const refresh = (page: Page) => button(page, 'Refresh the list');

async function openInvitedList(page: Page, origin: string): Promise<void> {
  await signInAs(page, origin, 'alice');
  await press(page, 'Open the main pages');
  await mainTab(page, 'Invited list').click();
}

test('somebody registers by an invitation and then stands in the list', async ({
  page,
  app,
  browser,
}) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await openInvitedList(page, app.origin);
  await expect(page.getByText('@irene')).toBeVisible();
  await press(page, 'Share');
  await expect(toast(page)).toHaveText('Copied');
  const invitation = await page.evaluate(() => navigator.clipboard.readText());
  const [link = ''] = invitation.match(/http\S+/) ?? [];

  const friend = await browser.newPage({ viewport: { width: 360, height: 760 } });
  await friend.goto(link);
  await expect(friend.getByRole('heading')).toHaveText('@alice invites you to Velmora');
  await friend.getByRole('link', { name: 'Open the app' }).click();
  await friend.waitForURL('**/app/');
  await agreeToTerms(friend, friend.url());
  await typeNewUser(friend, 'newfriend');
  await friend.getByTestId('register').click();
  await expect(friend.getByTestId('emailEntry')).toBeVisible();
  await friend.close();

  await refresh(page).click();
  await page.getByText('@newfriend').click();
  await expect(page.getByTestId('invitedDetails')).toContainText('= 0.000');
  await page.getByText('@grace').click();
  await expect(page.getByTestId('invitedDetails')).toContainText(
    '120 Days × 6ϟ × 80%= 576.000000ϟ',
  );

  await press(page, 'Invite 5 people', 'Back', 'Invite 5 people');
  await page.getByRole('link', { name: 'here' }).click();
  await expect(page.getByRole('heading', { name: 'Notes on KYC' })).toBeVisible();
});

test('the list stays when a refresh fails, and the user is told', async ({ page, app }) => {
  await openInvitedList(page, app.origin);
  await expect(page.getByText('@irene')).toBeVisible();
  await page.route(LIST, FAILURES['gets no answer'], { times: 1 });
  await refresh(page).click();
  await expect(toast(page)).toHaveText(/network/);

  const withoutList = { success: true, data: null };
  await page.route(LIST, (route) => route.fulfill({ json: withoutList }), { times: 1 });
  await refresh(page).click();
  await expect(toast(page)).toHaveText(/contact admin/);
  await expect(refresh(page)).toBeDisabled();
  await expect(page.getByText('@irene')).toBeVisible();

  await page.reload();
  await press(page, 'Open the main pages');
  await mainTab(page, 'Invited list').click();
  await expect(page.getByText('@irene')).toBeVisible();
});

test('a thousand invited people fill ten pages', async ({ page, app }) => {
  await page.route(LIST, async (route) => {
    const response = await route.fetch();
    const answer: InvitedList = await response.json();
    const [one] = answer.data;
    const data = Array.from({ length: 1000 }, (_, at) => ({ ...one, userId: `friend${at + 1}` }));
    await route.fulfill({ response, json: { ...answer, data } });
  });
  await openInvitedList(page, app.origin);
  await expect(page.getByText('@friend1', { exact: true })).toBeVisible();
  await press(page, 'Page 10');
  await expect(page.getByText('@friend901', { exact: true })).toBeVisible();
  await expect(page.getByText('@friend1', { exact: true })).toBeHidden();
});
