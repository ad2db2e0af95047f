import type { GameLists, GameUser } from '@/api/contract/gameRecords';
import { gameAltRoutes, gameRoutes } from '@/api/contract/gameRoutes';
import { REFILL_MS } from '@/config/game/gameConstants';
import { GENDERS } from '@/config/game/gameIds';
import { DAY_MS } from '@/rules/dates';
import { type Call, on } from '../server/service';
import { balanceOf } from '../wallet/balances';
import { GAME_LISTS } from './catalogue';
import { abilityOf, newCharacter } from './character';
import { gameSession } from './gameSession';
import { refuse } from './refuse';
import { signedInPlayer } from './signedInPlayer';
import { zibuOf } from './spending';

function record(
  { state, now }: Pick<Call, 'state' | 'now'>,
  { userId, gameToken, player }: ReturnType<typeof signedInPlayer>,
): { user: GameUser; lists: GameLists; time: number } {
  const { dol, energy, spin, spinItem, exp, rank, beauty, items, buildings, activity } = player;
  const user = {
    id: userId,
    gameToken,
    dol,
    zibu: zibuOf({ state }, userId),
    energy,
    spin,
    spinItem,
    exp,
    rank,
    beauty,
    ability: abilityOf(player),
    items,
    buildings,
    activity,
    option: { gameSound: true, bgMusic: true },
    nextRefill: player.refilled + REFILL_MS,
    nextDay: player.day + DAY_MS,
    // Every account has a wallet here.
    activeWallet: true,
  };
  return { user, lists: GAME_LISTS, time: now };
}

const getUser = on(gameRoutes.getUser, (call) => ({
  success: true,
  data: record(call, signedInPlayer(call)),
}));

const chooseUser = on(gameRoutes.chooseUser, (call) => {
  const signedIn = signedInPlayer(call);
  const { beauty } = signedIn.player;
  const gender = Object.values(GENDERS).find((one) => one === call.body.userGender);
  if (!gender) throw refuse('NO_SUCH_CHARACTER', 'There is no such character.');
  // Idempotent: a phone that missed the answer sends the same choice again.
  if (beauty.gender && beauty.gender !== gender) {
    throw refuse('CHARACTER_CHOSEN', 'You have chosen your character already.');
  }
  if (!beauty.gender) Object.assign(signedIn.player, newCharacter(gender));
  return { success: true, data: record(call, signedIn) };
});

const updateZibu = on(gameRoutes.updateZibu, (call) => ({
  success: true,
  data: { zibu: zibuOf(call, signedInPlayer(call).userId) },
}));

const updateSpinEnergy = on(gameRoutes.updateSpinEnergy, (call) => {
  const { spin, energy, spinItem } = signedInPlayer(call).player;
  return { success: true, data: { extraSpin: spinItem.extraSpin, spin, energy } };
});

const history = on(gameRoutes.history, (call) => ({
  success: true,
  data: signedInPlayer(call).player.history,
}));

/** lKova, the coin that pays for land. */
export const l2Coin = on(gameAltRoutes.l2Coin, (call) => {
  const { balance } = balanceOf(call.state.wallets, gameSession(call).userId, 'lKova');
  return { success: true, data: { balance } };
});

export const userOperations = [getUser, chooseUser, updateZibu, updateSpinEnergy, history];
