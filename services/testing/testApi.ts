import { demoKeys } from '../demo/people';
import type { RunningServer } from '../server/server';
import { type StartOptions, startServices } from '../start';

/** Fresh services and, in front of them, the app's own requests. */
export async function startWithApi(options: Partial<StartOptions> = {}) {
  const server = await startServices({ port: 0, testControls: true, ...options });
  jest.resetModules();
  jest.doMock('@/platform/localServices', () => ({ localServicesOrigin: server.origin }));
  jest.spyOn(console, 'log').mockImplementation();
  const [{ api }, { kycApi }, { gameApi }, { gameEnvelope }, cipher] = await Promise.all([
    import('@/api'),
    import('@/api/kycApi'),
    import('@/api/game/gameApi'),
    import('@/api/game/gameEnvelope'),
    import('@/api/payloadCipher'),
  ]);

  /** The session of a demo user, which their key opens. */
  const sessionOf = async (userId: string) => {
    const { data } = await api.fetchProfileByKey(userId, demoKeys(userId).privateKey);
    return { userId, token: data.data.token };
  };
  return { server, api, kycApi, gameApi, gameEnvelope, sessionOf, ...cipher };
}

export type Started = Awaited<ReturnType<typeof startWithApi>>;

export const setTestClock = ({ origin }: RunningServer, now: number) =>
  fetch(`${origin}/test/clock`, { method: 'POST', body: JSON.stringify({ now }) });

export const setFaults = ({ origin }: RunningServer, faults: Record<string, object>) =>
  fetch(`${origin}/test/faults`, { method: 'POST', body: JSON.stringify(faults) });
