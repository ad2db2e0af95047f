/*
 * Sends the game's requests through the workers with a mocked fetch, and checks which actions
 * follow an answer, a refusal, a lost connection and an ended session. startWorkers gives a test
 * its own store, and outcome dispatches an action and resolves with the list of those that follow.
 * The answer has to be set on post before the request is dispatched. The spies are new for each
 * test, but the clock of the service is not, so the test that changes it sets it back.
 */
import { GAME_PAYLOAD_PASSPHRASE } from '@/config/serviceSettings';
import { serviceNow, setServiceTime } from '@/helpers/time/serviceClock';
import { i18n } from '@/locales/i18n';
import { generalErrorText } from '@/locales/messages';
import { decryptWithKey } from '@/rules/passphraseCipher';
import { splashActions } from '@/store/actionCreators';
import { answering, noConnection, startWorkers, tellingOutcome } from '@/store/sagas/testWorkers';
import { gameActions } from '../gameActions';
import { isChangeResult } from '../gameActionTypes';

/**
 * The tokens here contain the word secret, and so does the one in CARRIED_OUT. The table test
 * searches the log for that word, which covers both what is sent and what comes back.
 */
const session = { userId: 'alice', token: 'secret-token' };
const credentials = { userId: 'alice', userToken: 'secret-token', gameToken: 'secret-game' };
const gameToken = { userId: 'alice', gameToken: 'secret-game' };
const claim = { app: 'game', data: 'encrypted' };

const REFUSED = { success: false, message: 'No', code: 'BUSY' };
const refusal = { status: 400, data: REFUSED };
const CARRIED_OUT = { success: true, data: { dol: 5, gameToken: 'secret-game' } };
const answer = { status: 200, data: CARRIED_OUT };

/**
 * Compared as a whole list: an ended session gives this one action, with no report of a refusal
 * and no toast beside it.
 */
const expired = [{ type: 'SET_EXPIRED_TOKEN', data: true }];
const busy = [gameActions.statusShowLoading(true), gameActions.lockAction(true)];
const toast = (message: string) => ({
  type: 'UPDATE_TOAST',
  payload: expect.objectContaining({ visible: true, message }),
});

let post: jest.SpyInstance;
let log: jest.SpyInstance;
beforeEach(() => {
  post = jest.spyOn(globalThis, 'fetch');
  log = jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/** Sets the answer to all requests but one: that an order without an answer isn't made is always known. */
const answerBy = (end: () => Promise<Response>) =>
  post.mockImplementation((address: string) =>
    address.endsWith('/cancel-order') ? tellingOutcome({ isMade: false })() : end(),
  );

/** The action that reports an outcome, and the field with the answer. */
type Report = [type: string, key: string, value: unknown];

// The reports of an answer, of a refusal, and of a request without an answer. Some contain the whole
// HTTP answer, the others only its body.
const whole = (type: string, key: string): [Report, Report, Report] => [
  [type, key, answer],
  [type, key, refusal],
  [type, key, undefined],
];
/**
 * refusedType is for requests whose refusals have a type of their own. A missing answer is
 * reported under it too, with undefined as the body.
 */
const body = (type: string, key: string, refusedType = type): [Report, Report, Report] => [
  [type, key, CARRIED_OUT],
  [refusedType, key, REFUSED],
  [refusedType, key, undefined],
];

test.each([
  [
    '/l2-coin',
    gameActions.getL2Infor(session),
    [
      ['SUCCESS_GET_L2', 'getL2Coin', CARRIED_OUT],
      ['ERROR_GET_L2', 'err', refusal],
      ['ERROR_GET_L2', 'err', undefined],
    ],
  ],
  [
    '/reward-walk',
    gameActions.getRewardWalk(claim),
    [
      ['SUCCESS_GET_REWARK_WALK', 'getRewardWalk', CARRIED_OUT],
      ['ERROR_GET_REWARK_WALK', 'err', refusal],
      ['ERROR_GET_REWARK_WALK', 'err', undefined],
    ],
  ],
  [
    '/buy-item',
    gameActions.buyItem({ ...gameToken, itemId: 1, quantity: 1 }),
    [
      ['SUCCESS_BUY_ITEM', 'getApiBuyItem', answer],
      ['ERROR_BUY_ITEM', 'err', REFUSED],
      ['ERROR_BUY_ITEM', 'err', undefined],
    ],
  ],
  [
    '/update-zibu',
    gameActions.updateZibu({ ...session, gameToken: 'secret-game' }),
    body('SUCCESS_UPDATE_ZIBU', 'getApiUpdateZibu', 'ERROR_UPDATE_ZIBU'),
  ],
  [
    '/update-spin-energy',
    gameActions.updateSpinEnergy({ ...session, gameToken: 'secret-game' }),
    body('SUCCESS_UPDATE_SPIN_ENERGY', 'getApiUpdateSpinEnergy', 'ERROR_UPDATE_SPIN_ENERGY'),
  ],
  [
    '/choose-user',
    gameActions.chooseCharacter({ ...session, userGender: 1 }),
    body('SUCCESS_CHOOSE_CHARACTER', 'getApiChooseUser'),
  ],
  [
    '/upgrade-item',
    gameActions.upgradesItem({ ...gameToken, itemClass: 'items', itemIndex: 0 }),
    body('SUCCESS_UPGRADE_ITEM', 'data'),
  ],
  [
    '/upgrade-ability',
    gameActions.upgradesAbility({
      ...gameToken,
      abilityPower: 1,
      abilityAgility: 0,
      abilityIntelligence: 0,
    }),
    body('SUCCESS_UPGRADE_ABILITY', 'data'),
  ],
  [
    '/start-activity',
    gameActions.getActivities({ ...credentials, actionId: 100 }),
    whole('SUCCESS_GET_ACTIVITIES', 'getApiGetActivities'),
  ],
  [
    '/claim-activity',
    gameActions.getActivityReward(credentials),
    whole('SUCCESS_GET_REWARD', 'getApiGetReward'),
  ],
  [
    '/cancel-activity',
    gameActions.cancelActivities(credentials),
    whole('SUCCESS_CANCEL_ACTIVITIES', 'getApiCancelActivities'),
  ],
  [
    '/buy-beauty',
    gameActions.buyBeauty({ ...credentials, gender: 1, itemId: 1 }),
    whole('SUCCESS_BUY_BEAUTY', 'getApiBuyBeauty'),
  ],
  [
    '/upgrade-building',
    gameActions.upgradeBuilding({ ...credentials, buildingId: 101 }),
    whole('SUCCESS_UPGRADE_BUILDING', 'getApiUpgradeBuilding'),
  ],
  [
    '/repair-item',
    gameActions.repairItem({ ...gameToken, itemClass: 'items', itemType: 'hat' }),
    whole('SUCCESS_REPAIR_ITEM', 'getApiRepairItem'),
  ],
  [
    '/hide-item',
    gameActions.toggleHideItem({ ...credentials, itemType: 'hat' }),
    whole('SUCCESS_HIDE_ITEM', 'getApiHideItem'),
  ],
  [
    '/match',
    gameActions.getMatch({ ...session, gameToken: 'secret-game', matchId: 'any' }),
    whole('SUCCESS_GET_MATCH', 'getApiMatch'),
  ],
  [
    '/spin',
    gameActions.getSpin({ ...gameToken, qtySpin: 1 }),
    whole('SUCCESS_GET_SPIN', 'getApiSpin'),
  ],
  ['/history', gameActions.getHistory(credentials), whole('SUCCESS_GET_HISTORY', 'getApiHistory')],
  [
    '/leaderboard',
    gameActions.getLeaderBoard({ ...gameToken, type: 'tier' }),
    whole('SUCCESS_GET_LEADERBOARD', 'getApiLeaderBoard'),
  ],
  [
    '/leaderboard-walk',
    gameActions.getLeaderBoardWalk(claim),
    whole('SUCCESS_GET_LEADERBOARD_WALK', 'getApiLBWalk'),
  ],
] as const)('%s: each outcome of its request is reported', async (path, request, reports) => {
  const { store, outcome } = startWorkers();
  const [answered, refused, lost] = reports;
  const ends = [
    [answering(200, CARRIED_OUT), answered],
    [answering(400, REFUSED), refused],
    [noConnection, lost],
  ] as const;
  // The three ends run in one store, one after the other. The lost connection must stay last,
  // because the flags checked after the loop are those that it leaves.
  for (const [end, [type, key, value]] of ends) {
    busy.forEach(store.dispatch);
    answerBy(end);
    const [report] = await outcome(request);
    expect(report).toMatchObject({ type, [key]: value });
  }
  const callsTo = (end: string) => post.mock.calls.filter(([address]) => address.endsWith(end));
  const calls = callsTo(path);
  // One call for each end: no request may be repeated by itself, not even after a lost connection.
  // Calls to /cancel-order have another address and aren't counted.
  expect(calls).toHaveLength(3);
  // Whatever may have changed the player is followed by a new record.
  const mayChange = callsTo('/cancel-order').length > 0 || path === '/reward-walk';
  // An order shows itself by the call to /cancel-order after its lost answer; a claim of steps
  // counts without one. isChangeResult has to agree for each row, so the result type of a new
  // order must be known there as well.
  expect(isChangeResult({ type: reports[0][0] })).toBe(mayChange);
  const [[, { body: sent }]] = calls;
  // Apart from GET_L2, the requests in the table send their data unchanged as JSON, so nothing may
  // be added to the body on the way.
  if (request.type !== 'GET_L2') expect(JSON.parse(sent)).toEqual(request.data);

  // The last request got no answer. If the player waits for it, the game must be free after that.
  const isBusy = !mayChange && path !== '/choose-user';
  // A lost /buy-item has asked about its order, so isBusy is false and both flags must be gone.
  // Nobody waits for /leaderboard: there isBusy is true, and the flags must still stand, as they
  // may belong to a purchase.
  expect(store.getState().statusVelmoReducer).toMatchObject({
    statusLoading: isBusy,
    stateLockAction: isBusy,
  });

  // The number 401 stands in the body as well. In the status of the HTTP answer alone it would be
  // an ordinary refusal, as a test further down shows.
  answerBy(answering(401, { ...REFUSED, status: 401 }));
  await expect(outcome(request)).resolves.toEqual(expired);
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

describe('the request for the user', () => {
  const request = gameActions.getUser({ ...session, getItemData: 7 });
  const user = { success: true, data: { user: { activeWallet: true }, lists: {} } };
  const walk = { success: true, data: { walkCount: 2 } };
  // Gives one path the answer in said, which can also be a success, and every other address the
  // user.
  const refusing = (path: string, ...said: Parameters<typeof answering>) =>
    post.mockImplementation((address: string) =>
      address.endsWith(path) ? answering(...said)() : answering(200, user)(),
    );

  test('also gets their steps, and reports whether they have a wallet', async () => {
    const { outcome } = startWorkers();
    refusing('/walk-info', 200, walk);
    await expect(outcome(request)).resolves.toEqual([
      { type: 'SUCCESS_GET_USER', getApiGetUser: user, getApiWalk: walk },
      { type: 'GET_COIN_AMOUNT_ACTIVE_WALLET', isActiveWallet: true },
    ]);
    const [[, plain], [, encrypted]] = post.mock.calls;
    expect(JSON.parse(plain.body)).toEqual(request.data);
    // Compares the decrypted text itself, so it must hold userId and token in this order, and not
    // getItemData, which only the request for the user sends.
    expect(decryptWithKey(JSON.parse(encrypted.body).data, GAME_PAYLOAD_PASSPHRASE)).toBe(
      JSON.stringify(session),
    );
  });

  test('also tells the time, by which the game counts on a phone whose clock is wrong', async () => {
    const time = Date.now() - 3_600_000;
    post.mockImplementation(answering(200, { success: true, data: { ...user.data, time } }));
    await startWorkers().outcome(request);
    // The time in the answer is an hour behind the local clock. A serviceNow that still followed
    // the phone would be about 3,600,000 ms above it; the margin of 60,000 only allows for the
    // time that the test takes.
    expect(serviceNow()).toBeLessThan(time + 60_000);
    // The service clock outlives a test, so it goes back to the present for those that follow.
    setServiceTime(Date.now());
  });

  // The code ends the session although the body has no status. A 401 from HTTP alone and the text
  // '401' remain refusals; for these two only the type of the report is compared.
  test.each([
    ['a refusal', 400, REFUSED, [{ type: 'ERROR_GET_USER', err: refusal }]],
    ['an ended session', 401, { ...REFUSED, code: 'SESSION_REPLACED' }, expired],
    ['401 as the HTTP status only', 401, REFUSED, [{ type: 'ERROR_GET_USER' }]],
    ['401 as a text', 400, { ...REFUSED, status: '401' }, [{ type: 'ERROR_GET_USER' }]],
  ])('fails at %s', async (_, status, said, reports) => {
    const { outcome } = startWorkers();
    refusing('/get-user', status, said);
    await expect(outcome(request)).resolves.toMatchObject(reports);
  });

  test.each([
    ['is refused', answering(400, REFUSED)],
    ['gets no answer', noConnection],
    ['has to wait', () => new Promise(() => {})],
  ])('succeeds although the one for the steps %s', async (_, end) => {
    // Must come before the workers start, so that their timers are the fake ones and steps that
    // never arrive cost no real time.
    jest.useFakeTimers();
    const { store, seen } = startWorkers();
    post.mockImplementation((address: string) =>
      address.endsWith('/walk-info') ? end() : answering(200, user)(),
    );
    store.dispatch(request);
    await jest.advanceTimersByTimeAsync(2000);
    jest.useRealTimers();
    // The user has to be there after 2000 ms even if the steps never come. The comparison ignores
    // undefined fields, so getApiWalk may be missing or undefined, but a refusal of the steps must
    // not be passed on in it.
    expect(seen).toContainEqual({ type: 'SUCCESS_GET_USER', getApiGetUser: user });
  });

  test('shows no toast when no answer comes, and neither does that for the balance', async () => {
    const { outcome } = startWorkers();
    post.mockImplementation(noConnection);
    await expect(outcome(request)).resolves.toHaveLength(1);
    await expect(outcome(gameActions.getL2Infor(session))).resolves.toHaveLength(1);
  });
});

test.each([
  ['nobody answers', noConnection],
  ['a network’s sign-in page answers', async () => new Response('<html>', { status: 403 })],
])('a list tells by itself that it has no answer when %s', async (_, end) => {
  const { outcome } = startWorkers();
  post.mockImplementation(end);
  await expect(outcome(gameActions.getHistory(credentials))).resolves.toEqual([
    { type: 'SUCCESS_GET_HISTORY', getApiHistory: undefined },
  ]);
});

test.each([
  [
    'no answer comes',
    gameActions.cancelActivities(credentials),
    noConnection,
    [toast(i18n.t('check_network'))],
  ],
  [
    'a claim of steps is refused',
    gameActions.getRewardWalk(claim),
    answering(200, REFUSED),
    [toast(generalErrorText(i18n.t))],
  ],
  // The screen with the characters shows this refusal itself.
  [
    'a character is refused',
    gameActions.chooseCharacter({ ...session, userGender: 3 }),
    answering(400, REFUSED),
    [],
  ],
])('the user can go on when %s', async (_, request, end, toasts) => {
  const { store, outcome } = startWorkers();
  busy.forEach(store.dispatch);
  // Unlike answerBy, this gives all addresses the same end, so a lost connection would also meet a
  // question about an order. The player must be free even then.
  post.mockImplementation(end);
  await expect(outcome(request)).resolves.toEqual([expect.anything(), ...toasts]);
  expect(store.getState().statusVelmoReducer).toMatchObject({
    statusLoading: false,
    stateLockAction: false,
  });
});

test('a claim of steps may have been paid although a gateway has failed, so it is not refused', async () => {
  const { outcome } = startWorkers();
  post.mockImplementation(answering(502, {}));
  await expect(outcome(gameActions.getRewardWalk(claim))).resolves.toEqual([
    { type: 'ERROR_GET_REWARK_WALK', err: undefined },
    toast(i18n.t('check_network')),
  ]);
});

test('an answer at which a reducer throws counts as no answer', async () => {
  // A reducer throws at this type, so the worker's own dispatch of the answer fails. Both actions
  // are then seen: the answer, which the state never takes in, and the error that follows it.
  const { store, outcome } = startWorkers({ refusing: 'SUCCESS_GET_L2' });
  post.mockImplementation(answering(200, CARRIED_OUT));
  await expect(outcome(gameActions.getL2Infor(session))).resolves.toMatchObject([
    { type: 'SUCCESS_GET_L2' },
    { type: 'ERROR_GET_L2', err: undefined },
  ]);
  expect(store.getState().userVelmoReducer.L2CoinInfor).toBeUndefined();
});

test('every claim of steps gets its answer, of two requests for the balance only the last', async () => {
  const { outcome, store } = startWorkers();
  post.mockImplementation(answering(200, CARRIED_OUT));
  store.dispatch(gameActions.getRewardWalk(claim));
  // Two actions from one wait: the first claim is still running when the second is dispatched, and
  // neither stops the other. For the balance below, the second request replaces the first, which
  // then reports nothing.
  await expect(outcome(gameActions.getRewardWalk(claim))).resolves.toHaveLength(2);
  store.dispatch(gameActions.getL2Infor(session));
  await expect(outcome(gameActions.getL2Infor(session))).resolves.toHaveLength(1);
});

test.each([
  ['an answer', answering(200, CARRIED_OUT)],
  ['an ended session', answering(401, { ...REFUSED, status: 401 })],
  ['a lost connection', noConnection],
])('%s changes nothing once the user has signed out', async (_, end) => {
  const { store, outcome } = startWorkers();
  const request = gameActions.getHistory(credentials);
  post.mockImplementation(end);
  store.dispatch(request);
  const game = store.getState().userVelmoReducer;
  // isAuth true ends the session, and the race in gameWorker drops the running request: no report,
  // no toast, and no expired session for the next user either.
  await expect(outcome(splashActions.updateSplash({ isAuth: true }))).resolves.toEqual([]);
  // Asks for the same object, so neither the sign-out nor the late answer may build a new state,
  // not even an equal one.
  expect(store.getState().userVelmoReducer).toBe(game);

  // The next user's requests are answered.
  await expect(outcome(request)).resolves.not.toEqual([]);
});
