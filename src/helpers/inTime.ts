/** Rejects when the work takes longer; the work itself can't be called off. */
export const inTime = <Result>(work: Promise<Result>, patienceMs: number): Promise<Result> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), patienceMs);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
