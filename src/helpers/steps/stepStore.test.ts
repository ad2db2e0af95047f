/*
 * Drives the step store through runs, days and missing readings under a fake clock. The calls
 * within a test build on each other, so their order matters.
 */
import * as store from './stepStore';

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  // Months count from 0: this is noon on 5 May in local time.
  jest.useFakeTimers({ now: new Date(2026, 4, 5, 12).getTime() });
});
afterEach(() => jest.useRealTimers());

const full = (sections: store.WalkSections) => sections.filter((steps) => steps === 500).length;

test('the sections follow the count of the service, also down to a new day without any', async () => {
  // The store isn't reset between the rounds, so 0 must clear the 24 full sections before it.
  for (const claimed of [2, 3, 24, 0]) {
    await store.syncWalkSections(claimed);
    const sections = await store.getWalkSections();
    expect(sections).toHaveLength(24);
    expect(full(sections)).toBe(claimed);
    // Full sections come first: after 2 of them, the first empty one has index 2. With 24 there is
    // none, hence -1.
    expect(sections.indexOf(0)).toBe(claimed < 24 ? claimed : -1);
  }
});

test('steps of an earlier run are added to those of this one, until midnight on the phone', async () => {
  await store.startStepRun(4000);
  await store.setRunSteps(300);
  await store.startStepRun(5000);
  // The second run began at 5000, so 5120 means 120 new steps beside the 300 saved ones.
  expect(await store.getStepSummary(5120)).toMatchObject({
    saveTotalSteps: 300,
    newStepFromStart: 120,
  });

  // In UTC the next day has begun.
  jest.setSystemTime(new Date(2026, 4, 5, 23, 59));
  await store.checkStepDay(5120);
  expect(await store.getTotalSteps()).toBe('300');

  jest.setSystemTime(new Date(2026, 4, 6));
  await store.checkStepDay(5200);
  // The check after midnight came at 5200, and counting starts again from there.
  expect(await store.getStepSummary(5210)).toMatchObject({
    saveTotalSteps: 0,
    newStepFromStart: 10,
  });
});

test('without a reading, the last one counts, and nothing is new', async () => {
  await store.setOpenAppSteps(1000);
  await store.saveLastSteps(1500);
  // 1200 is 200 above the opening value, but 300 below the last saved one.
  expect(await store.getStepSummary(1200)).toMatchObject({
    currentSteps: 1200,
    newStepFromStart: 200,
    newStepFromLast: -300,
  });
  expect(await store.getStepSummary(store.NO_READING)).toMatchObject({
    currentSteps: 1500,
    newStepFromStart: 0,
    newStepFromLast: 0,
  });
});
