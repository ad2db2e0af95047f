import { demoState } from '../demo/state';
import type { Player } from '../state';
import { moveClock, startWithApi } from './testApi';

/**
 * Starts fresh services at noon, in which alice has what the test gives her. The test moves their clock
 * and decides what happens by chance.
 */
export async function startGame(given: Partial<Player> = {}, dataFile?: string) {
  let now = Date.UTC(2026, 5, 1, 12);
  let random = 0;
  const state = demoState(now);
  Object.assign(state.game.alice ?? {}, given);
  const started = await startWithApi({ now, state, dataFile, random: () => random });
  const { server, gameApi, sessionOf } = started;

  /** Signs a demo user in to the game. `me` holds the tokens under every name that requests use. */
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
    wait(ms: number) {
      now += ms;
      return moveClock(server, ms);
    },
    /** Sets the number, from 0 up to 1, that every random draw gives from now on. */
    setRandom(next: number) {
      random = next;
    },
  };
}

export type Game = Awaited<ReturnType<typeof startGame>>;

/** What `rejects.toMatchObject` expects when the game refuses a request with this code. */
export const refused = (code: string) => ({
  response: { status: 409, data: { success: false, code, message: expect.any(String) } },
});
