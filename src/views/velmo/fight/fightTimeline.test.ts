/*
 * Walks through a fight with no real timers, by adding up what durationOf gives for each step
 * until it gives null, and checks how two strengths become a standing.
 */
import { durationOf, FIRST_STEP, isRoundWon, nextStep, standingOf } from './fightTimeline';

test('a fight shows its three rounds one after the other, and ends with its result', () => {
  const timeline: string[] = [];
  let time = 0;
  let step = FIRST_STEP;
  for (let wait = durationOf(step); wait !== null; wait = durationOf(step)) {
    time += wait;
    step = nextStep(step);
    timeline.push(`${time} ${step.stage} ${step.decided}/${step.announced}`);
  }
  expect(timeline).toEqual([
    '2000 rounds 0/0',
    '3000 rounds 0/1',
    '3800 rounds 1/1',
    '4800 rounds 1/2',
    '5600 rounds 2/2',
    '6600 rounds 2/3',
    '7400 rounds 3/3',
    '10400 result 3/3',
  ]);
});

// The difference is added to 50. For 80 against 10 that gives 120, which is cut to 95, while 75
// against 25 gives exactly 100 and stays.
test.each([
  [30, 30, 50, true],
  [30, 31, 49, false],
  [80, 10, 95, true],
  [10, 80, 5, false],
  [75, 25, 100, true],
  [25, 75, 0, false],
])('with %i against %i, the player stands at %i per cent', (own, rivals, standing, isWon) => {
  expect(standingOf(own, rivals)).toBe(standing);
  expect(isRoundWon(standing)).toBe(isWon);
});
