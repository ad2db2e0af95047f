import { mainRoutes } from '@/api/contract/accountRoutes';
import { signInRoutes } from '@/api/contract/signInRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { oneTimeValue } from '@/rules/oneTimeValue';
import type { RunningServer } from '../server/server';
import { startServices } from '../start';
import { newFolder } from '../testing/newFolder';
import { newKeys } from '../testing/testPhone';

let server: RunningServer;
beforeAll(async () => {
  server = await startServices({ port: 0, webFolder: await newFolder() });
});
afterAll(() => server.close());

const open = (code: string) =>
  fetch(`${server.origin}${SERVICE_PATHS.website}${code}`, { redirect: 'manual' });

async function post(path: string, body: object, cookie = '') {
  const address = server.origin + SERVICE_PATHS.main + path;
  const answer = await fetch(address, {
    method: 'POST',
    headers: { cookie },
    body: JSON.stringify(body),
  });
  return { cookie: answer.headers.get('set-cookie'), ...(await answer.json()) };
}

const register = (userId: string, cookie?: string) =>
  post(
    signInRoutes.register.path,
    {
      ...{ userId, pass: 'welcome2026', publicKey: newKeys().publicKey },
      ...{ fcmToken: '', appName: 'velmora', appVersion: '1.0.7' },
      otpKey: oneTimeValue(userId, Date.now()),
    },
    cookie,
  );

test('the account registered next in a browser counts as invited by the link’s user', async () => {
  const page = await open('Bruno');
  expect(await page.text()).toContain('@bruno</b> invites you');
  const [cookie = ''] = (page.headers.get('set-cookie') ?? '').split(';');

  const { cookie: left } = await register('friend1', cookie);
  expect(left).toMatch(/^invited-by=; Max-Age=0/);
  await register('nobodys');
  await register('forged1', 'invited-by=constructor');

  const { token } = await post(signInRoutes.signIn.path, {
    ...{ userId: 'bruno', pass: 'bruno2026', loginType: 'password' },
    ...{ fcmToken: '', appVersion: '1.0.7' },
  });
  const { data } = await post(mainRoutes.invitedList.path, { userId: 'bruno', token });
  expect(data).toMatchObject([{ userId: 'friend1', verified: false, stopped: false }]);
});

test.each(['quandrel', '%3Cscript%3E', '__proto__', 'toString'])(
  'a link with the code %s invites in nobody’s name',
  async (code) => {
    const { status, headers } = await open(code);
    expect([status, headers.get('location')]).toEqual([302, SERVICE_PATHS.website]);
    expect(headers.get('set-cookie')).toBeNull();
  },
);
