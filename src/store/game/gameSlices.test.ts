/*
 * Runs lists of actions through the root reducer and checks what the slices of the game have
 * become, without workers or requests. The function after builds each state from the start values,
 * so the cases share no state and their order doesn't matter. Tables cover the fields of the user,
 * the state that the screens share and the end of the busy state. Single tests cover reloads, kept
 * refusals and the reset at the end of a session.
 */
import type { GameLists, GameUser } from '@/api/contract/gameRecords';
import type { UpgradeResult } from '@/config/game/gameIds';
import { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import { POPUP_KINDS } from '@/config/game/popups';
import { accountActions, splashActions } from '../actionCreators';
import { type RootState, rootReducer } from '../rootReducer';
import { gameActions } from './gameActions';
import type { GameAction } from './gameResults';
import { hat, player as user } from './testPlayer';

/**
 * The undefined state makes each slice return its start value. Without actions that is the result,
 * which some tests use for comparison.
 */
const after = (...actions: GameAction[]): RootState =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: 'START' }));

/**
 * Makes a whole HTTP answer. Actions that carry only the body take its data field.
 */
const answer = <Data>(data: Data) => ({ status: 200, data: { success: true, data } });
const REFUSED = { success: false, message: 'No' } as const;
const refusal = { status: 400, data: REFUSED };

const { ability } = user;
const lists: GameLists = { otherItems: [], buildings: [], activities: [], ranks: [] };
const sentCode = { verificationId: '1', formatPhoneNumber: '+4915112345678', countryCode: 'DE' };
const walk = { walkCount: 1, lastRewardTime: 2, dailyRewardCount: 1 };

const entering = {
  type: 'SUCCESS_GET_USER',
  getApiGetUser: answer({ user, lists }).data,
  getApiWalk: answer(walk).data,
} as const;
/**
 * Claims made here differ only in walkCount. Two of them, with 2 and 3, take the user's 100 Dol to
 * 1100. The same claim twice is one answer that arrives again, and ends at 600.
 */
const claimedAs = (walkCount: number) =>
  ({
    type: 'SUCCESS_GET_REWARK_WALK',
    getRewardWalk: answer({ ...walk, walkCount }).data,
  }) as const;
const claimed = claimedAs(2);
const gained = {
  type: 'SUCCESS_GET_REWARD',
  getApiGetReward: answer({ dol: 130 }),
} as const;
const bought = (data: { spinItem: GameUser['spinItem']; energy: number; zibu: number }) =>
  ({ type: 'SUCCESS_BUY_ITEM', getApiBuyItem: answer(data) }) as const;
/**
 * The answer has an empty item list whatever the result, so the case with 'fail' also shows that
 * the list is then ignored. Without a spinItem the field is undefined, and the user's own must
 * stay.
 */
const upgraded = (result: UpgradeResult, spinItem?: GameUser['spinItem']) =>
  ({
    type: 'SUCCESS_UPGRADE_ITEM',
    data: answer({ dol: 60, ability, items: [], spinItem, upgrade: { item: hat, result } }).data,
  }) as const;

// Each case: the actions after the game has loaded, and the fields of the user that they change.
it.each<[string, GameAction[], Partial<GameUser>]>([
  ['each claim of steps gives 500 Dol', [claimed, claimedAs(3)], { dol: 1100 }],
  ['a claim that is answered twice gives them once', [claimed, claimed], { dol: 600 }],
  [
    'a purchase can use up the Zibu, and leaves energy and spins as they are if it has 0 for them',
    [bought({ spinItem: user.spinItem, energy: 0, zibu: 0 })],
    { zibu: 0 },
  ],
  [
    'free spins and those that were won are set at once',
    [
      {
        type: 'SUCCESS_UPDATE_SPIN_ENERGY',
        getApiUpdateSpinEnergy: answer({ extraSpin: 9, spin: 30, energy: 50 }).data,
      },
    ],
    { spinItem: { ...user.spinItem, extraSpin: 9 }, spin: 30, energy: 50 },
  ],
  ['a failed upgrade changes only the Dol', [upgraded('fail')], { dol: 60 }],
  ['an upgrade changes the items', [upgraded('success')], { dol: 60, items: [] }],
  [
    'a failed upgrade can use up a lucky charm',
    [upgraded('fail', { ...user.spinItem, lucky: 1 })],
    { dol: 60, spinItem: { ...user.spinItem, lucky: 1 } },
  ],
  [
    'points that were given to the abilities are no longer free',
    [
      {
        type: 'SUCCESS_UPGRADE_ABILITY',
        data: answer({ ability: { ...ability, power: 3 }, exp: { ...user.exp, free: 1 } }).data,
      },
    ],
    { ability: { ...ability, power: 3 }, exp: { ...user.exp, free: 1 } },
  ],
  [
    'a repair changes the items and the Zibu',
    [
      {
        type: 'SUCCESS_REPAIR_ITEM',
        getApiRepairItem: answer({ ability, items: [], user: { zibu: 4 } }),
      },
    ],
    { items: [], zibu: 4 },
  ],
  [
    'a new building changes the buildings and the Dol',
    [
      {
        type: 'SUCCESS_UPGRADE_BUILDING',
        getApiUpgradeBuilding: answer({ buildings: [101, 100], dol: 1 }),
      },
    ],
    { buildings: [101, 100], dol: 1 },
  ],
  [
    'switching the music leaves the sounds as they are',
    [{ type: 'SUCCESS_BG_MUSIC', setApiBgMusic: answer({ bgMusic: false }) }],
    { option: { gameSound: true, bgMusic: false } },
  ],
  [
    'refused and unanswered requests change nothing',
    [
      { type: 'SUCCESS_UPDATE_ZIBU', getApiUpdateZibu: REFUSED },
      { type: 'SUCCESS_CHOOSE_CHARACTER', getApiChooseUser: REFUSED },
      { type: 'SUCCESS_GET_REWARK_WALK', getRewardWalk: REFUSED },
      { type: 'SUCCESS_UPGRADE_ITEM', data: REFUSED },
      { type: 'SUCCESS_GET_MATCH', getApiMatch: refusal },
      { type: 'SUCCESS_GET_ACTIVITIES', getApiGetActivities: refusal },
      { type: 'SUCCESS_BUY_ITEM', getApiBuyItem: undefined },
      { type: 'SUCCESS_GET_SPIN', getApiSpin: undefined },
    ],
    {},
  ],
])('%s', (_, actions, changes) => {
  const { userPellgrove } = after(entering, ...actions).userVelmoReducer;
  // Compares the whole record, so a field that changes without being listed fails the case as
  // well. An empty changes object means that the user is still as loaded.
  expect(userPellgrove).toEqual({ ...user, ...changes });
});

it('replaces the whole user, but keeps the steps when the request for them is refused', () => {
  const again = { ...entering, getApiWalk: REFUSED };
  // The last reload brings back the user as first answered, without the Dol of the reward or of
  // the claim. The steps of the claim, with a walkCount of 2, outlive it because the walk of the
  // reload was refused. The answers kept for the screens stay too.
  const state = after(entering, gained, again, claimed, again).userVelmoReducer;
  expect(state).toEqual({
    userPellgrove: user,
    dataLocal: lists,
    walkInfor: { ...walk, walkCount: 2 },
    successRewardWalk: claimed.getRewardWalk,
    successGetReward: gained.getApiGetReward.data,
  });
});

it('keeps refusals until the screens have shown them, and the last lists after that', () => {
  // The second history has no answer, and the list of the first must stay. The refusals come in
  // both forms, as HTTP answers (refusal) and as bodies (REFUSED); the slice holds the body either
  // way.
  const state = after(
    { type: 'SUCCESS_GET_HISTORY', getApiHistory: answer([]) },
    { type: 'SUCCESS_GET_HISTORY', getApiHistory: undefined },
    { type: 'ERROR_GET_L2', err: refusal },
    { type: 'ERROR_GET_REWARK_WALK', err: refusal },
    { type: 'ERROR_BUY_ITEM', err: REFUSED },
    { type: 'SUCCESS_GET_MATCH', getApiMatch: refusal },
    { type: 'SUCCESS_UPGRADE_ABILITY', data: REFUSED },
  );
  // What deleteSuccess must leave: the user, the last history and the outcome for the balance,
  // although that is a refusal here. The user is an empty object because none was loaded.
  const kept = { userPellgrove: {}, listHistory: answer([]).data, L2CoinInfor: REFUSED };
  expect(state.userVelmoReducer).toEqual({
    ...kept,
    successRewardWalk: REFUSED,
    successBuyItem: REFUSED,
    successMatch: REFUSED,
    successUpgradesAbility: REFUSED,
  });
  const shown = rootReducer(state, gameActions.deleteSuccess()).userVelmoReducer;
  // Compares the names of the fields, because toEqual treats a field that is undefined as absent.
  // deleteSuccess has to remove the fields themselves.
  expect(Object.keys(shown).sort()).toEqual(Object.keys(kept).sort());
});

const { statusPopupNoti, showScreen, statusModalBox } = gameActions;
/**
 * The case with the double press copies this object for each press, so the two actions are equal
 * but not identical, and the popup must stay open all the same.
 */
const success = { type: POPUP_KINDS.success } as const;

// Each case: the actions, and the fields that they change in the state that the screens share.
it.each<[string, GameAction[], Partial<RootState['statusVelmoReducer']>]>([
  [
    'the same action opens the popup with its content, closes it and opens it again',
    [statusPopupNoti(success), statusPopupNoti(), statusPopupNoti(success)],
    { statusPopup: true, dataPopup: { data: success } },
  ],
  [
    'a double press opens the popup and does not close it',
    [statusPopupNoti({ ...success }), statusPopupNoti({ ...success })],
    { statusPopup: true, dataPopup: { data: success } },
  ],
  [
    'the closed purchase window no longer knows what it sold',
    [statusModalBox({ type: POPUP_KINDS.buySpin }), statusModalBox()],
    {},
  ],
  [
    'closing the details of an item removes the item',
    [gameActions.showDetailItem(hat), gameActions.closeDetailItem()],
    { statusShowDetail: true },
  ],
  [
    'opening an overlay with its data can close another',
    [
      showScreen(PHONE_VERIFY_OVERLAY),
      showScreen({ name: PHONE_CODE_OVERLAY, data: sentCode, close: PHONE_VERIFY_OVERLAY }),
    ],
    { [PHONE_VERIFY_OVERLAY]: false, [PHONE_CODE_OVERLAY]: sentCode },
  ],
  [
    'an overlay can replace itself, and be closed by name',
    [
      showScreen({ name: PHONE_CODE_OVERLAY, close: PHONE_CODE_OVERLAY }),
      showScreen({ name: PHONE_VERIFY_OVERLAY }),
      gameActions.closeScreen({ name: PHONE_VERIFY_OVERLAY }),
    ],
    { [PHONE_CODE_OVERLAY]: true, [PHONE_VERIFY_OVERLAY]: false },
  ],
  [
    'a reward whose claim was refused can still be claimed',
    [
      gameActions.showActivityReward(true),
      gameActions.showTimeActivities(),
      { type: 'SUCCESS_GET_REWARD', getApiGetReward: refusal },
    ],
    { showReward: true, statusTimeActivities: true },
  ],
  [
    'after its reward or its cancellation an activity is over',
    [
      gameActions.showActivityReward(true),
      gained,
      gameActions.showTimeActivities(),
      { type: 'SUCCESS_CANCEL_ACTIVITIES', getApiCancelActivities: refusal },
    ],
    {},
  ],
  [
    'showing the outcome of an upgrade ends its animation',
    [gameActions.showUpgrading(true), gameActions.showNotiUpgrade(true)],
    { showNotiUpgrade: true },
  ],
])('%s', (_, actions, changes) => {
  // The slice at its start; each case names only what differs from it. An empty changes object
  // therefore says that nothing is left of the actions, as when the purchase window is opened and
  // closed.
  const start = after().statusVelmoReducer;
  expect(after(...actions).statusVelmoReducer).toEqual({ ...start, ...changes });
});

// Each case: the end of a request, and whether it removes the busy overlay, and the lock.
it.each<[GameAction, overlayGoes: boolean, lockGoes: boolean]>([
  [{ type: 'SUCCESS_GET_MATCH', getApiMatch: undefined }, true, true],
  [{ type: 'SUCCESS_GET_MATCH', getApiMatch: refusal }, true, true],
  [{ type: 'SUCCESS_UPGRADE_ITEM', data: undefined }, true, true],
  [{ type: 'ERROR_BUY_ITEM', err: undefined }, true, true],
  [{ type: 'SUCCESS_CHOOSE_CHARACTER', getApiChooseUser: REFUSED }, true, true],
  [gameActions.setExpiredToken(true), true, true],
  // Nobody waits for these, and a purchase may be under way.
  [{ type: 'ERROR_UPDATE_ZIBU', getApiUpdateZibu: REFUSED }, false, false],
  [{ type: 'SUCCESS_GET_LEADERBOARD', getApiLeaderBoard: undefined }, false, false],
  // A screen shows these refusals, and removes the lock itself.
  [{ type: 'SUCCESS_GET_SPIN', getApiSpin: refusal }, true, false],
  [{ type: 'ERROR_BUY_ITEM', err: REFUSED }, true, false],
  [gameActions.setExpiredToken(false), false, false],
])('%j removes the busy overlay: %s, and the lock: %s', (end, overlayGoes, lockGoes) => {
  const busy = after(gameActions.statusShowLoading(true), gameActions.lockAction(true));
  const ended = rootReducer(busy, end);
  const { statusLoading, stateLockAction } = ended.statusVelmoReducer;
  // The columns say what goes and the state says what is left, hence the negation: a refused spin
  // (true, false) must give [false, true], no overlay but the lock still on.
  expect([statusLoading, stateLockAction]).toEqual([!overlayGoes, !lockGoes]);
  // The same end a second time finds nothing to remove and must return the very same object, not
  // an equal copy, so that whoever compares by reference sees no change.
  expect(rootReducer(ended, end).statusVelmoReducer).toBe(ended.statusVelmoReducer);
});

it('resets the game when the sign-in pages open or the account is removed', () => {
  const { userVelmoReducer, itemsVelmoReducer, statusVelmoReducer, tokenVelmoReducer, adsVelmo } =
    after();
  const played = after(
    entering,
    gameActions.setInforActivities([]),
    gameActions.statusShowLoading(true),
    gameActions.setExpiredToken(true),
    gameActions.getAdsSpin(true),
  );
  // Shows that the actions have arrived in these slices. Otherwise the comparison with the start
  // values below could hold without any reset.
  expect(played).toMatchObject({
    userVelmoReducer: { expiredToken: true },
    tokenVelmoReducer: { expiredToken: true },
    itemsVelmoReducer: { activitiesPellgrove: [] },
    adsVelmo: { adsEnergy: false, adsSpin: true },
  });
  const game = {
    userVelmoReducer,
    itemsVelmoReducer,
    statusVelmoReducer,
    tokenVelmoReducer,
    adsVelmo,
  };
  // Both ends start from played and not from each other's result, so each has to reset the game by
  // itself.
  for (const end of [
    splashActions.updateSplash({ isAuth: true }),
    accountActions.removeAccount(),
  ]) {
    const next = rootReducer(played, end);
    // Puts the start values over the next state and expects no difference: the slices in game must
    // equal their start, while the others are only compared with themselves.
    expect({ ...next, ...game }).toEqual(next);
  }
  // The flag decides: with isAuth false the session goes on, and the user slice stays as it was
  // played.
  expect(rootReducer(played, splashActions.updateSplash({ isAuth: false }))).toMatchObject({
    userVelmoReducer: played.userVelmoReducer,
  });
});
