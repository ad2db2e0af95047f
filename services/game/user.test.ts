import { signInRoutes } from '@/api/contract/signInRoutes';
import { post } from '@/api/http';
import { EXPIRY_CODES } from '@/config/game/gameIds';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { type Started, startWithApi } from '../testing/testApi';

let started: Started;
beforeEach(async () => {
  started = await startWithApi();
});
afterEach(() => started.server.close());

const getUser = async (userId: string) => {
  const session = await started.sessionOf(userId);
  const { data } = await started.gameApi.apiGetUser({ ...session, getItemData: 1 });
  return { ...session, ...data.data };
};

test('a new player chooses a character once, and keeps it', async () => {
  const { gameApi } = started;
  const { userId, token, user, lists } = await getUser('carol');
  expect(user).toMatchObject({ id: 'carol', zibu: 900, items: [], beauty: { gender: 0 } });
  expect(lists.otherItems.map(({ type }) => type)).toEqual(['beautyBox', 'spin', 'energy']);
  expect([lists.buildings.length, lists.activities.length, lists.ranks.length]).toEqual([
    30, 1, 18,
  ]);

  const choose = (userGender: number) => gameApi.apiChooseUser({ userId, token, userGender });
  await expect(choose(3)).rejects.toMatchObject({ response: { status: 409 } });
  const chosen = (await choose(2)).data.data.user;
  expect(chosen.beauty).toEqual({ gender: 2, face: 150, hair: 250, skin: 350 });
  expect(chosen.items.map(({ id }) => id)).toEqual([150, 250, 350, 450, 500]);
  await expect(choose(1)).rejects.toMatchObject({ response: { status: 409 } });
  expect((await getUser('carol')).user).toEqual(chosen);

  // A phone that missed the answer chooses again. That takes nothing from a player who has gone on.
  await gameApi.apiHideItem({
    userId,
    userToken: token,
    gameToken: user.gameToken,
    itemType: 'hat',
  });
  expect((await choose(2)).data.data.user.items[3]).toMatchObject({ type: 'hat', hide: true });
});

test('encrypted requests get the steps and the balance of lKova', async () => {
  const { gameApi, gameEnvelope, sessionOf } = started;
  const alice = gameEnvelope(await sessionOf('alice'));
  expect((await gameApi.apiGetWalkInfo(alice)).data.data).toMatchObject({ dailyRewardCount: 0 });
  expect((await gameApi.apiGetL2Coin(alice)).data.data.balance).toBeGreaterThan(0);
});

test('an ended session is refused with a code that the app knows, whichever token is old', async () => {
  const { gameApi, gameEnvelope } = started;
  const { userId, token, user } = await getUser('alice');
  const { gameToken } = user;
  const ended = {
    response: {
      status: 401,
      data: {
        success: false,
        status: 401,
        code: expect.stringMatching(EXPIRY_CODES.join('|')),
        message: expect.any(String),
      },
    },
  };
  const old = { userId, token: 'old' };
  await expect(gameApi.apiGetUser({ ...old, getItemData: 1 })).rejects.toMatchObject(ended);
  await expect(gameApi.apiGetL2Coin(gameEnvelope(old))).rejects.toMatchObject(ended);
  await expect(gameApi.apiUpdateZibu({ ...old, gameToken })).rejects.toMatchObject(ended);
  await expect(gameApi.apiUpdateZibu({ userId, token, gameToken: token })).rejects.toMatchObject(
    ended,
  );
  expect((await gameApi.apiUpdateZibu({ userId, token, gameToken })).data.data.zibu).toBe(
    user.zibu,
  );

  // A new sign-in ends the old session, and with it both of its tokens.
  const signIn = (name: string) =>
    post(started.server.origin + SERVICE_PATHS.main, signInRoutes.signIn, {
      userId: name,
      pass: `${name}2026`,
      fcmToken: 'none',
      appVersion: '1.0.7',
    });
  await signIn('alice');
  await expect(gameApi.apiSpin({ userId, gameToken, qtySpin: 1 })).rejects.toMatchObject(ended);

  // David gets a token, but only to complete his profile with it.
  const david = await signIn('david').catch((error) => error.response.data);
  expect(david).toMatchObject({ success: false, token: expect.any(String) });
  await expect(
    gameApi.apiGetUser({ userId: 'david', token: david.token, getItemData: 1 }),
  ).rejects.toMatchObject(ended);
});
