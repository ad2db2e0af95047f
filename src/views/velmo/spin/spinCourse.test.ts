/*
 * Checks the course of a spin as a pure function, without a screen or timers. Each case replays a
 * list of events from AT_REST and compares the state it ends in. The phases follow each other as
 * starting, asking, landing and showing, and then either another start or rest.
 */
import { JACKPOT_TEXT } from '@/config/game/gameIds';
import { AT_REST, type SpinCourse, type SpinEvent, spinCourse } from './spinCourse';

const start: SpinEvent = { type: 'start' };
const stop: SpinEvent = { type: 'stop' };
/**
 * Moves the course on by one phase. hasSpins matters after the showing, where it decides whether
 * another spin may start.
 */
const next: SpinEvent = { type: 'next', hasSpins: true };
const outOfSpins: SpinEvent = { type: 'next', hasSpins: false };
const won = (text: string): SpinEvent => ({ type: 'answer', result: { number: 20, text } });
/**
 * An answer without a result stands for a spin that won nothing because it failed.
 */
const refused: SpinEvent = { type: 'answer' };

const after = (...events: SpinEvent[]): SpinCourse => events.reduce(spinCourse, AT_REST);
const asking = [start, next];
/**
 * The last next ends the landing, so the result is showing here.
 */
const landed = [...asking, won('Dol +10'), next];

test.each<[string, SpinEvent[], Partial<SpinCourse>]>([
  ['it turns while it asks', asking, { phase: 'asking', repeats: true }],
  ['it stops on the result', landed, { phase: 'showing', result: { number: 20, text: 'Dol +10' } }],
  ['another spin follows', [...landed, next], { phase: 'starting', repeats: true }],
  ['a second press changes nothing', [...asking, start], { phase: 'asking' }],

  ['a stop before the request lets the spin end', [start, stop, next], { phase: 'asking' }],
  ['no spin follows a stop', [...asking, stop, won('Dol +10'), next, next], { phase: 'resting' }],
  ['a stop also counts while the result shows', [...landed, stop, next], { phase: 'resting' }],
  ['no spin follows when they have run out', [...landed, outOfSpins], AT_REST],
  [
    // Until it shows, the stop button stays: without it the player would know.
    'a jackpot is the last spin once it shows',
    [...asking, won(JACKPOT_TEXT)],
    { phase: 'landing', repeats: true },
  ],
  ['no spin follows a jackpot', [...asking, won(JACKPOT_TEXT), next, next], { phase: 'resting' }],

  [
    'without a prize it stops on the first cell, for good',
    [...asking, refused, next, next],
    { phase: 'resting', repeats: false, result: { number: 1 } },
  ],
  ['a session that ends stops it before the request', [start, refused], { phase: 'landing' }],
  ['an answer to no question moves nothing', [won('Dol +10')], AT_REST],
  [
    'a second answer changes nothing',
    [...landed, won('Dol +99')],
    { result: { number: 20, text: 'Dol +10' } },
  ],
])('%s', (_, events, course) => {
  // Compares just the fields a row names, so a row can leave out what it isn't about.
  expect(after(...events)).toMatchObject(course);
});
