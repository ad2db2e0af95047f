/** Two ways to stop waiting: `abortOnTimeout` also stops what it waits for, `withTimeout` can't. */

/**
 * Gives the work a signal that aborts it after so many ms. Work that makes progress can call `extend`, to have so
 * many ms from then on. Once the time is over, the promise rejects even if the work takes no notice of the signal:
 * on Android, reading an answer whose connection has broken would never end.
 */
export function abortOnTimeout<Result>(
  ms: number,
  work: (signal: AbortSignal, extend: (ms: number) => void) => Promise<Result>,
): Promise<Result> {
  return new Promise((resolve, reject) => {
    const controller = new AbortController();
    const stop = () => {
      controller.abort();
      reject(new Error('No answer in time'));
    };
    let timer = setTimeout(stop, ms);
    const extend = (more: number) => {
      clearTimeout(timer);
      timer = setTimeout(stop, more);
    };
    work(controller.signal, extend)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

/** Rejects if the work takes longer than this. The work itself goes on. */
export const withTimeout = <Result>(work: Promise<Result>, timeoutMs: number): Promise<Result> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), timeoutMs);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
