import type { Action } from 'redux';
import type { Orders } from '@/api/orderTypes';
import { i18n } from '@/locales/i18n';
import { answering, noConnection, startWorkers, tellingOutcome } from '@/store/sagas/testWorkers';
import { gameActions } from '../gameActions';
import { player } from '../testPlayer';

const gameToken = { userId: 'ann', gameToken: 'game' };
const fight = gameActions.getMatch({ ...gameToken, token: 'pass', matchId: 'any' });
const spin = gameActions.getSpin({ ...gameToken, qtySpin: 1 });
const buyEnergy = gameActions.buyItem({ ...gameToken, itemId: 3, quantity: 7 });

const { ability, beauty, exp, items, spinItem } = player;
const FOUGHT: Orders['match']['answer'] = {
  success: true,
  data: {
    rival: { id: 'wolf', name: 'Eager Wolf', items, beauty, ability },
    user: { dol: 150, energy: 19 },
    result: { rounds: { win: true, opponent: [4, 5, 3], user: [6, 5, 7] }, points: 10, reward: 50 },
  },
};
const SPUN: Orders['spin']['answer'] = {
  success: true,
  data: { spin: 2, spinItem, dol: 130, exp, energy: 20, result: { number: 4, text: 'Dol +30' } },
};
const BOUGHT: Orders['buyItem']['answer'] = {
  success: true,
  data: { spinItem, energy: 27, zibu: 3 },
};

const silence = () => new Promise<Response>(() => {});

/** The game of ann, whose connection breaks before each answer. */
function play() {
  const services = {
    /** What the phone gets in place of the answer. */
    answer: noConnection as () => Promise<Response>,
    /** What it hears when it asks for the outcome. */
    outcome: noConnection as () => Promise<Response>,
    /** How often the player's requests have left the phone. */
    requests: 0,
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation((address) => {
    if (`${address}`.endsWith('/cancel-order')) return services.outcome();
    services.requests += 1;
    return services.answer();
  });
  const { store, seen, ...phone } = startWorkers();
  const receiveRecord = () => {
    const getApiGetUser = { success: true, data: { user: player, lists: {} } };
    store.dispatch({ type: 'SUCCESS_GET_USER', getApiGetUser });
  };
  receiveRecord();
  return {
    ...phone,
    services,
    receiveRecord,
    dispatch: store.dispatch,
    game: () => store.getState().userVelmoReducer,
    isBusy: () => store.getState().statusVelmoReducer.statusLoading,
    /** Gives the actions of the next seconds. */
    press: async (action: Action, seconds = 1) => {
      seen.length = 0;
      store.dispatch(action);
      await jest.advanceTimersByTimeAsync(1000 * seconds);
      return seen.slice(1);
    },
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const checkNetwork = {
  type: 'UPDATE_TOAST',
  payload: expect.objectContaining({ message: i18n.t('check_network') }),
};
const unanswered = [{ type: 'SUCCESS_GET_MATCH', getApiMatch: undefined }, checkNetwork];

test.each([
  ['the rounds of a fight', fight, FOUGHT, { successMatch: FOUGHT, userPellgrove: { dol: 150 } }],
  ['the prize of a spin', spin, SPUN, { dataSpin: SPUN, userPellgrove: { dol: 130, spin: 2 } }],
  [
    'the balances after a purchase',
    buyEnergy,
    BOUGHT,
    { successBuyItem: BOUGHT, userPellgrove: { energy: 27, zibu: 3 } },
  ],
])('the player gets %s although the answer was lost', async (_, request, answer, told) => {
  const { services, press, game } = play();
  services.outcome = tellingOutcome({ isMade: true, answer });
  expect(await press(request)).toHaveLength(1);
  expect(game()).toMatchObject(told);
  expect(services.requests).toBe(1);
});

test.each([
  ['the connection breaks', noConnection],
  ['the line goes silent', silence],
  ['a gateway fails', answering(502, {})],
  ['the services fail', answering(503, { success: false, message: 'Out of order.' })],
])(
  'when %s and nobody can tell the outcome, the next fight has to wait for it',
  async (_, answer) => {
    const { services, press, news, game } = play();
    services.answer = answer;
    expect(await press(fight, 30)).toEqual(unanswered);
    expect(await press(fight)).toEqual(unanswered);
    // The press then shows that fight, since the player may have wanted only one.
    const message = 'You won the fight and 50 Dol.';
    services.outcome = tellingOutcome({ isMade: true, answer: { ...FOUGHT, message } });
    await press(fight);
    expect(game().successMatch).toHaveProperty('message', message);
    expect(services.requests).toBe(1);
    expect(news).not.toHaveBeenCalled();
    services.answer = answering(200, FOUGHT);
    await press(fight);
    expect(game().successMatch).toEqual(FOUGHT);
    expect(services.requests).toBe(2);
  },
);

test('who presses again while the phone asks for the last purchase reads of it once', async () => {
  const { services, press, game, news } = play();
  await press(buyEnergy, 4);
  const tell = tellingOutcome({ isMade: true, answer: BOUGHT });
  services.outcome = () => new Promise((resolve) => setTimeout(() => resolve(tell()), 3000));
  await jest.advanceTimersByTimeAsync(2000);
  await press(buyEnergy, 4);
  expect(game().successBuyItem).toEqual(BOUGHT);
  expect(services.requests).toBe(1);
  expect(news).not.toHaveBeenCalled();
});

test('on a line that stays silent the player waits for fifteen seconds', async () => {
  const { services, press, dispatch, isBusy } = play();
  services.answer = silence;
  services.outcome = silence;
  dispatch(gameActions.statusShowLoading(true));
  await press(spin, 14);
  expect(isBusy()).toBe(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect(isBusy()).toBe(false);
});

test('once the services tell that a fight never arrived, the same press starts it', async () => {
  const { services, press, game, news } = play();
  expect(await press(fight, 3)).toEqual(unanswered);
  services.outcome = tellingOutcome({ isMade: false });
  services.answer = answering(200, FOUGHT);
  await press(fight);
  expect(game().successMatch).toEqual(FOUGHT);
  expect(news).not.toHaveBeenCalled();
});

test('a fight that the services never got can be started again', async () => {
  const { services, press, game } = play();
  services.outcome = tellingOutcome({ isMade: false });
  expect(await press(fight)).toEqual(unanswered);
  services.answer = answering(200, FOUGHT);
  await press(fight);
  expect(game().successMatch).toEqual(FOUGHT);
});

test('the player hears that the session has ended also from the question for the outcome', async () => {
  const { services, press } = play();
  services.outcome = answering(401, { success: false, message: 'Ended.', status: 401 });
  expect(await press(fight)).toEqual([gameActions.setExpiredToken(true)]);
});

test('a second press doesn’t take the answer to the first', async () => {
  const { services, press, game } = play();
  services.answer = answering(200, SPUN);
  press(spin);
  expect(await press(spin)).toHaveLength(2);
  expect(game().dataSpin).toEqual(SPUN);
  expect(services.requests).toBe(1);
});

/** Ends the session during a fight, which is decided only then. */
async function leaveFight(nextUser: string) {
  const phone = play();
  const { services, press, signInAs } = phone;
  let decide = () => {};
  services.answer = () =>
    new Promise((resolve) => {
      decide = () => resolve(Response.json(FOUGHT));
    });
  await press(fight);
  services.outcome = tellingOutcome({ isMade: true, answer: FOUGHT });
  await signInAs(nextUser);
  decide();
  await jest.advanceTimersByTimeAsync(60_000);
  return phone;
}

test('nothing of one user reaches the next, who can fight at once', async () => {
  const { services, press, game, news } = await leaveFight('bea');
  expect(game()).toEqual({ userPellgrove: {} });
  services.answer = answering(200, { ...FOUGHT, message: 'The fight of bea' });
  await press(fight);
  expect(game().successMatch).toHaveProperty('message', 'The fight of bea');
  expect(news).not.toHaveBeenCalled();
});

test('who signs in again hears what has become of the last fight', async () => {
  const { news } = await leaveFight('ann');
  expect(news.mock.calls).toEqual([
    [expect.objectContaining({ what: 'Fight' }), { isMade: true, answer: FOUGHT }],
  ]);
});

test('the busy overlay stays until the request under way has a result of its own', async () => {
  const { services, press, dispatch, receiveRecord, isBusy } = play();
  services.answer = () =>
    new Promise((resolve) => setTimeout(() => resolve(Response.json(BOUGHT)), 5000));
  dispatch(gameActions.statusShowLoading(true));
  await press(buyEnergy);
  receiveRecord();
  expect(isBusy()).toBe(true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(isBusy()).toBe(false);
});
