/*
 * Plays whole fights on the screen with fake timers, from the press on the button to the closed
 * result. The tests open the screen, ask for a fight, hand the service's answer to the store as an
 * action, and then move the time forward to look at a certain stage. Whether the menu is free is
 * read from the store, because a fight has to lock it at the start and release it however it ends.
 * The waiting times follow the timeline of a fight, so a change to that needs new numbers here.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import type { GameUser, MatchData } from '@/api/contract/gameRecords';
import { POPUP_KINDS } from '@/config/game/popups';
import { setReducedMotion } from '@/platform/testReducedMotion';
import type { AppAction } from '@/store/actionTypes';
import { hat, player } from '@/store/game/testPlayer';
import { showGameScreen } from '@/views/velmo/testGameScreen';
import FightScreen from './FightScreen';

/**
 * The rival's power is 7, the player's is 1 before the fight and 0 after it. The three differ so
 * that a label on the screen tells whose value it is, and from when.
 */
const ability = { ...player.ability, power: 7 };
const items = Array.from({ length: 5 }, () => hat);

/** What the service has decided. It sends the player's new values with it. */
const match = (win: boolean, result: Partial<MatchData['result']> = {}): MatchData => ({
  rival: { id: 'wolf', name: 'Eager Wolf', items, beauty: player.beauty, ability },
  user: { dol: 150, rank: { level: 1, points: 32 }, ability: { ...player.ability, power: 0 } },
  result: {
    rounds: { win, user: [win ? 60 : 40, 50, 30], opponent: [win ? 40 : 60, 50, 70] },
    points: win ? 10 : -10,
    reward: win ? 50 : 0,
    ...result,
  },
});
/**
 * The match travels in the same envelope as the service's answer: a status, and data with its own
 * success flag.
 */
const answer = (data: MatchData): AppAction => ({
  type: 'SUCCESS_GET_MATCH',
  getApiMatch: { status: 200, data: { success: true, data } },
});
/**
 * A refusal arrives under the same action type as a match. Only the status and the success flag
 * tell them apart.
 */
const refusal: AppAction = {
  type: 'SUCCESS_GET_MATCH',
  getApiMatch: { status: 409, data: { success: false, message: 'This rival is not there.' } },
};

/**
 * User events pause between their steps. Under fake timers those pauses would never end unless the
 * library can advance the clock itself.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
/** In short turns, since each step of a fight sets the timer for the next one. */
async function wait(ms: number) {
  // Time passes in whole turns of 100 ms, so 250 would become 300.
  for (let passed = 0; passed < ms; passed += 100) {
    // The async variant also lets promises settle, and act applies the state changes, so an effect
    // can set its next timer before the following turn.
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
}
const press = async (name: string) => {
  await user.press(screen.getByRole('button', { name }));
  await wait(300);
};

/**
 * Without an id the screen gets no params, which means any rival. The change overrides fields of
 * the test player.
 */
async function open(id?: string, change: Partial<GameUser> = {}) {
  const game = await showGameScreen(<FightScreen route={{ params: id ? { id } : undefined }} />, {
    user: change,
  });
  // A screen that has just opened takes no press yet.
  await wait(300);
  // A function, so that each check reads the store as it is then and not as it was on opening.
  const status = () => game.state().statusVelmoReducer;
  return {
    ...game,
    /** Asks for a fight, and confirms the question. */
    fight: async () => {
      await press('FIGHT');
      await press('CONFIRM');
      expect(status()).toMatchObject({ statusLoading: true, stateLockAction: true });
    },
    // Both flags have to be off, since asking for a fight sets the two together.
    isFree: () => !status().statusLoading && !status().stateLockAction,
  };
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('without motion all rounds of a fight are over at once', async () => {
  // The three outcomes have to be there right after the answer, with no wait in between. The
  // setting is put back at the end for the tests that follow.
  await setReducedMotion(true);
  const { fight, send } = await open();
  await fight();
  await send(answer(match(true)));
  expect(screen.getAllByText(/^You (won|lost)$/)).toHaveLength(3);
  await setReducedMotion(false);
});

test('a won fight is shown to its end, and then the next one can begin', async () => {
  const { fight, send, sent, isFree } = await open();
  expect(screen.getByText('A fight takes 2 spins and 1 energy.')).toBeOnTheScreen();
  await fight();
  // With no rival chosen, the request carries the placeholder id for any rival.
  expect(sent('GET_MATCH').map(({ data }) => data.matchId)).toEqual(['any']);

  await send(answer(match(true)));
  expect(screen.getByText('Eager Wolf')).toBeOnTheScreen();
  // Nothing gives the end away: neither the Dol nor the player's new values.
  expect(screen.getByText('100')).toBeOnTheScreen();
  // The answer has already set the stored power to 0, yet the card still shows the 1 from before
  // the fight.
  expect(screen.getByLabelText('power 1')).toBeOnTheScreen();
  expect(screen.getByLabelText('power 7')).toBeOnTheScreen();

  // After 5.7 s two rounds are decided, with shares of 60% and 50%. The third share, 30%, doesn't
  // match the pattern and would fail the count of outcomes too.
  await wait(2000 + 3700);
  expect(screen.getAllByText(/: your share is [65]0%$/)).toHaveLength(2);
  expect(screen.getAllByText(/^You (won|lost)$/)).toHaveLength(2);
  await wait(1800);
  // Only the third round, 30 against 70, is lost. The tie of 50 against 50 counts as won,
  // otherwise this query would find two texts.
  expect(screen.getByText('You lost')).toBeOnTheScreen();
  expect(screen.queryByText('+50')).toBeNull();

  await wait(4500);
  expect(screen.getByRole('header', { name: 'You have won the fight' })).toBeOnTheScreen();
  expect(screen.getByText('You won 2 of 3 rounds')).toBeOnTheScreen();
  expect(screen.getByText('+50')).toBeOnTheScreen();
  // The 32 points are those after the fight, so the bar starts from 22. The change is a nested
  // text, which is why the whole content is compared separately.
  expect(screen.getByText(/^32\/100 /)).toHaveTextContent('32/100 (+10)');
  // The result alone doesn't free the menu. That takes closing it.
  expect(isFree()).toBe(false);
  await press('Close');
  expect(isFree()).toBe(true);
  expect(screen.queryByText('Eager Wolf')).toBeNull();
  // The card is made anew once the fight is over, and now reads the stored 0.
  expect(screen.getByLabelText('power 0')).toBeOnTheScreen();
  await fight();
});

test.each([
  ['an item that it has damaged', { damagedItem: { id: 400, fightValue: 3 } }, '60% left'],
  ['no item, thanks to a shield', {}, undefined],
])('a lost fight shows %s', async (_, result, condition) => {
  // Nobody presses the button here: the answer in the store is enough to start a fight.
  const { send } = await open();
  await send(answer(match(false, result)));
  await wait(11_500);
  expect(screen.getByRole('header', { name: 'You have lost the fight' })).toBeOnTheScreen();
  expect(screen.getByText('You lost 2 of 3 rounds')).toBeOnTheScreen();
  expect(screen.getByText(/^32\/100 /)).toHaveTextContent('32/100 (-10)');
  // Without a damaged item there is no such text, and the optional chain gives the expected
  // undefined.
  expect(screen.queryByText(/% left$/)?.props.children).toBe(condition);
});

// One moment from each stage, because leaving has to clean up a different timer or window in each.
test.each([
  ['both have met', 1000],
  ['the rounds are shown', 6000],
  ['the result is open', 11_000],
])('who leaves when %s finds a free menu, and the fight over', async (_, time) => {
  const { send, leave, comeBack, isFree, fight } = await open();
  await fight();
  await send(answer(match(true)));
  await wait(time);
  expect(isFree()).toBe(false);
  await leave();
  expect(isFree()).toBe(true);

  await comeBack();
  // Longer than a whole fight, so a timer that had survived the leaving would show itself.
  await wait(20_000);
  expect(screen.queryByText('Eager Wolf')).toBeNull();
  expect(screen.queryByText('+50')).toBeNull();
  expect(isFree()).toBe(true);
  await fight();
});

test('an answer for a player who has left waits until they come back', async () => {
  const { send, leave, comeBack, isFree, fight } = await open();
  await fight();
  await leave();
  await send(answer(match(true)));
  expect(isFree()).toBe(true);
  await comeBack();
  expect(screen.getByText('Eager Wolf')).toBeOnTheScreen();
  expect(isFree()).toBe(false);
});

test('a refused match is told, and the same press works again', async () => {
  const { send, isFree, fight } = await open();
  await fight();
  await send(refusal);
  expect(screen.getByText('This rival is not there.')).toBeOnTheScreen();
  expect(isFree()).toBe(true);
  await press('CONFIRM');
  await fight();
  // No answer has come.
  await send({ type: 'SUCCESS_GET_MATCH', getApiMatch: undefined });
  expect(isFree()).toBe(true);
  await fight();
});

test('who lacks spins is told so, but can fight a certain rival', async () => {
  // Both kinds of spins have to be at zero for the button to be disabled.
  const noSpins = { spin: 0, spinItem: { ...player.spinItem, extraSpin: 0 } };
  const { unmount } = await open(undefined, noSpins);
  expect(screen.getByText(/2 spins/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'FIGHT' })).toBeDisabled();
  // The first screen has to go, or the second one would bring another button of the same name.
  unmount();

  const { state } = await open('bob', noSpins);
  await press('FIGHT');
  expect(state().statusVelmoReducer.dataPopup.data).toEqual({
    type: POPUP_KINDS.match,
    param: 'bob',
  });
});
