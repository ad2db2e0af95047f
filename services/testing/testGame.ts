import { setTestClock, startWithApi } from './testApi';

/** Fresh services at noon, whose clock and chance the test holds. */
export async function startGame() {
  let now = Date.UTC(2026, 5, 1, 12);
  let chance = 0;
  const started = await startWithApi({ now, random: () => chance });
  const { server, gameApi, sessionOf } = started;

  /** The user's credentials under all their names, and their game. */
  const enter = async (userId: string) => {
    const { token } = await sessionOf(userId);
    const { data } = await gameApi.apiGetUser({ userId, token, getItemData: 1 });
    const { user } = data.data;
    return { me: { userId, token, userToken: token, gameToken: user.gameToken }, user };
  };
  return {
    ...started,
    enter,
    now: () => now,
    later(ms: number) {
      now += ms;
      return setTestClock(server, now);
    },
    /** What every draw gives from here on, from 0 up to 1. */
    hold(drawn: number) {
      chance = drawn;
    },
  };
}

export type Game = Awaited<ReturnType<typeof startGame>>;

export const refused = (code: string) => ({
  response: { status: 409, data: { success: false, code, message: expect.any(String) } },
});
