import { runInThisContext } from 'node:vm';

/** Jest gives tests a copy of `process`, but the clock follows the real one. */
const { env }: Pick<typeof process, 'env'> = runInThisContext('process');

/**
 * Runs the tests to the west and to the east of UTC. Where a day begins at midnight of the phone's own
 * clock by mistake, one of the two may still show the right date.
 */
export const inEachTimeZone = (tests: () => void): void =>
  describe.each(['America/Los_Angeles', 'Asia/Seoul'])('in %s', (zone) => {
    const usual = env.TZ;
    beforeAll(() => {
      env.TZ = zone;
    });
    afterAll(() => {
      env.TZ = usual;
    });
    tests();
  });
