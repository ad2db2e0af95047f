import { connectStepModule, type StepModule, stepCounter } from './stepCounter';

afterEach(() => connectStepModule());

test('without a module there are no steps, and nothing waits for an answer', async () => {
  expect(stepCounter.isConnected()).toBe(false);
  expect(await stepCounter.queryPedometerDataBetweenDatesAsync(0, 1)).toBeUndefined();
  expect(stepCounter.ios_authorizationStatus()).toBe(false);
});

test('only the last listener is told, and a failed query fails', async () => {
  const calls: string[] = [];
  const listeners = new Set<(event: { numberOfSteps: number }) => void>();
  const module: StepModule = {
    queryPedometerDataBetweenDates: (_start, _end, answer) =>
      answer(new Error('no sensor'), { numberOfSteps: 5 }),
    startPedometerUpdatesFromDate: (start) => calls.push(`start ${start}`),
    stopPedometerUpdates: () => calls.push('stop'),
    authorizationStatus: () => calls.push('asked'),
    addListener: (_, listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  };
  connectStepModule(module);
  const [first, second] = [jest.fn(), jest.fn()];
  stepCounter.startPedometerUpdatesFromDate(1, first);
  stepCounter.startPedometerUpdatesFromDate(2, second);
  for (const listener of listeners) listener({ numberOfSteps: 120 });
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledWith({ numberOfSteps: 120 });

  stepCounter.stopPedometerUpdates();
  expect(listeners.size).toBe(0);
  expect(calls).toEqual(['start 1', 'stop', 'start 2', 'stop']);
  await expect(stepCounter.queryPedometerDataBetweenDatesAsync(0, 1)).rejects.toThrow('no sensor');
});
