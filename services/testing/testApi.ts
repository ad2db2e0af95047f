import { demoKeys } from '../demo/credentials';
import type { RunningServer } from '../server/server';
import { type StartOptions, startServices } from '../start';

/** Starts fresh services, and loads the app's own requests with their address. */
export async function startWithApi(options: Partial<StartOptions> = {}) {
  const server = await startServices({ port: 0, testControls: true, ...options });
  // The app reads the address while its modules load, so they are loaded again for each test.
  jest.resetModules();
  jest.doMock('@/platform/localServices', () => ({ localServicesOrigin: server.origin }));
  // Here photos are files as in the browser.
  jest.doMock('@/platform/pictureFiles', () => jest.requireActual('@/platform/pictureFiles.web'));
  // Node has no `XMLHttpRequest`, but its `fetch` sends forms too.
  jest.doMock('@/api/transport', () => {
    const transport = jest.requireActual('@/api/transport');
    return { ...transport, postForm: transport.postText };
  });
  jest.spyOn(console, 'log').mockImplementation();
  const [{ api }, { loginApi }, { kycApi }, { landApi }, { gameApi }, { gameEnvelope }, cipher] =
    await Promise.all([
      import('@/api'),
      import('@/api/loginApi'),
      import('@/api/kycApi'),
      import('@/api/landApi'),
      import('@/api/game/gameApi'),
      import('@/api/game/gameEnvelope'),
      import('@/api/payloadCipher'),
    ]);

  const signIns: Record<string, ReturnType<typeof loginApi>> = {};
  /** Signs a demo user in by their key, but only once: a second sign-in would end the session of the first. */
  const sessionOf = async (userId: string) => {
    const { privateKey } = demoKeys(userId);
    signIns[userId] ??= loginApi({ userId, privateKey, fcmToken: '', appVersion: '1.0.7' });
    return { userId, token: (await signIns[userId]).token };
  };
  return { server, api, kycApi, landApi, gameApi, gameEnvelope, sessionOf, ...cipher };
}

export type Started = Awaited<ReturnType<typeof startWithApi>>;

export const moveClock = ({ origin }: RunningServer, forward: number) =>
  fetch(`${origin}/test/clock`, { method: 'POST', body: JSON.stringify({ forward }) });

export const setFaults = ({ origin }: RunningServer, faults: Record<string, object>) =>
  fetch(`${origin}/test/faults`, { method: 'POST', body: JSON.stringify(faults) });
