/*
 * Runs the reel's state machine without hooks or timers. Each row of the table gives a list of
 * events, which are folded over `IDLE` one by one, and the fields expected of the state that comes
 * out. The event constants form the prefixes `asking` and `landed`, and longer rows go on from
 * there. The reducer returns new states and changes none, so the rows don't depend on each other.
 */
import { JACKPOT_TEXT } from '@/config/game/gameIds';
import { IDLE, type SpinEvent, type SpinState, spinReducer } from './spinReducer';

const start: SpinEvent = { type: 'start' };
const stop: SpinEvent = { type: 'stop' };
const leave: SpinEvent = { type: 'leave' };
const next: SpinEvent = { type: 'next', hasSpins: true };
/**
 * While the result shows, this ends in `idle` although nobody has pressed stop.
 */
const outOfSpins: SpinEvent = { type: 'next', hasSpins: false };
const won = (text: string): SpinEvent => ({ type: 'answer', result: { number: 20, text } });
const unanswered: SpinEvent = { type: 'answer' };
/**
 * Lands on cell 1, whereas `unanswered` lands on 1.5, between two cells.
 */
const refused: SpinEvent = { type: 'answer', isRefused: true };

const after = (...events: SpinEvent[]): SpinState => events.reduce(spinReducer, IDLE);
const asking = [start, next];
/**
 * The answer leads from `requesting` to `landing`, and this `next` from there to `showing`.
 */
const landed = [...asking, won('Dol +10'), next];

test.each<[string, SpinEvent[], Partial<SpinState>]>([
  ['it turns while it asks', asking, { phase: 'requesting', repeats: true }],
  ['it stops on the result', landed, { phase: 'showing', result: { number: 20, text: 'Dol +10' } }],
  ['another spin follows', [...landed, next], { phase: 'starting', repeats: true }],
  ['a second press changes nothing', [...asking, start], { phase: 'requesting' }],

  ['a stop before the request lets the spin end', [start, stop, next], { phase: 'requesting' }],
  ['no spin is spent once the player has left', [start, leave, next], { phase: 'idle' }],
  ['one that was asked for is played to its end', [...asking, leave], { phase: 'requesting' }],
  ['no spin follows a stop', [...asking, stop, won('Dol +10'), next, next], { phase: 'idle' }],
  ['a stop also counts while the result shows', [...landed, stop, next], { phase: 'idle' }],
  ['no spin follows when they have run out', [...landed, outOfSpins], IDLE],
  [
    // Until it shows, the stop button stays: without it the player would know.
    'a jackpot is the last spin once it shows',
    [...asking, won(JACKPOT_TEXT)],
    { phase: 'landing', repeats: true },
  ],
  ['no spin follows a jackpot', [...asking, won(JACKPOT_TEXT), next, next], { phase: 'idle' }],

  [
    'without a prize it stops on the first cell, for good',
    [...asking, refused, next, next],
    { phase: 'idle', repeats: false, result: { number: 1 } },
  ],
  ['a session that ends stops it before the request', [start, unanswered], { phase: 'landing' }],
  ['an answer to no question moves nothing', [won('Dol +10')], IDLE],
  [
    'a second answer changes nothing',
    [...landed, won('Dol +99')],
    { result: { number: 20, text: 'Dol +10' } },
  ],
])('%s', (_, events, spinState) => {
  // Compares the listed fields only. A row that expects `IDLE` therefore allows a result: after
  // `outOfSpins` the last one is still in the state.
  expect(after(...events)).toMatchObject(spinState);
});
