import { oneTimeValue } from '@/rules/oneTimeValue';
import { demoKeys } from './demo/credentials';
import { type Started, setFaults, startWithApi } from './testing/testApi';

let started: Started;
beforeAll(async () => {
  started = await startWithApi();
});
afterAll(() => started.server.close());

const NOON = Date.UTC(2026, 5, 1, 12);
const ROW = {
  type: expect.any(String),
  amount: expect.any(Number),
  hash: expect.stringMatching(/^[0-9a-f]{64}$/),
  from: expect.any(String),
  to: expect.any(String),
  created: expect.any(Number),
  memo: expect.any(String),
};
const list = { success: true, data: expect.arrayContaining([ROW]) };
const rows = { success: true, data: { rows: expect.arrayContaining([ROW]) } };
const balance = { success: true, data: { balance: expect.any(Number), reserved: 0 } };

/** gKova can be exchanged only for cKova and zibu. So the services refuse to exchange it for sKova. */
const refused = (request: Promise<{ status: number; data: unknown }>) =>
  request.catch(({ response }) => response);

test('every request reaches its service, and the answer has what the app reads', async () => {
  const { api, sessionOf, envelopeWithAppName: encrypt, envelopeAlt: encryptAlt } = started;
  const alice = await sessionOf('alice');
  const { userId, token } = alice;
  const otpKey = oneTimeValue(userId, Date.now());
  const password = 'alice2026';
  const since = { ...alice, timestamp: NOON - 400 * 86_400_000 };
  const byKey = await encrypt({ ...alice, otpKey });
  const exchange = await encrypt({ ...alice, amount: 10 });
  const newcomer = {
    userId: 'newcomer',
    publicKey: demoKeys('newcomer').publicKey,
    fcmToken: 'none',
    appName: 'velmora',
    appVersion: '1.0.7',
    pass: 'secret123',
    otpKey: oneTimeValue('newcomer', Date.now()),
  };

  const answers: Record<keyof typeof api, [Promise<{ status: number; data: unknown }>, object]> = {
    fetchScore: [api.fetchScore({ data: alice }), { data: { score: expect.any(Number) } }],
    fetchInvitedList: [
      api.fetchInvitedList({ data: alice }),
      {
        success: true,
        me: { start: expect.any(Number) },
        data: expect.arrayContaining([
          expect.objectContaining({ userId: 'grace', verified: true, stopped: true }),
        ]),
      },
    ],
    fetchGetKova: [api.fetchGetKova({ data: alice }), { data: { kova: expect.any(Number) } }],
    downloadSKovaHistory: [api.downloadSKovaHistory(true, { ...alice, password }), list],
    syncSKovaHistory: [api.syncSKovaHistory(since), list],
    downloadHistoryByKind: [api.downloadHistoryByKind(false, 'gKova', byKey), rows],
    syncHistoryByKind: [api.syncHistoryByKind('zibu', await encrypt(since)), rows],
    transferDorvik: [
      api.transferDorvik(
        await encrypt({
          amount: 2,
          sender: userId,
          receiver: 'carol',
          token,
          senderPassword: password,
          timestamp: 0,
          memo: '',
        }),
      ),
      rows,
    ],
    fetchDorvikBalance: [api.fetchDorvikBalance(await encrypt(alice)), balance],
    downloadDorvikHistory: [api.downloadDorvikHistory(true, await encrypt(alice)), rows],
    syncDorvikHistory: [api.syncDorvikHistory(await encrypt(since)), rows],
    exchangeByKindA: [api.exchangeByKindA('lKova', exchange), { success: true }],
    exchangeByKindB: [api.exchangeByKindB('aKova', exchange), { success: true }],
    exchangeCKovaZibuA: [
      api.exchangeCKovaZibuA('zibu', await encryptAlt({ ...alice, amount: 10, lastSync: null })),
      { success: true },
    ],
    exchangeCKovaZibuB: [api.exchangeCKovaZibuB('cKova', exchange), { success: true }],
    exchangeGKovaA: [refused(api.exchangeGKovaA('gKova', exchange)), { success: false }],
    exchangeGKovaB: [refused(api.exchangeGKovaB('gKova', exchange)), { success: false }],
    fetchCKovaBalance: [api.fetchCKovaBalance(await encrypt(alice)), balance],
    downloadCKovaHistory: [
      api.downloadCKovaHistory(undefined, await encrypt({ ...alice, password })),
      rows,
    ],
    transferCKova: [
      api.transferCKova(
        await encrypt({
          senderId: userId,
          senderToken: token,
          senderPassword: password,
          receiverId: 'carol',
          amount: 1.5,
          memo: 'Tea',
        }),
      ),
      { success: true },
    ],
    checkCKovaReceiver: [
      api.checkCKovaReceiver(await encrypt({ receiverId: 'carol' })),
      { success: true },
    ],
    fetchZibuBalance: [api.fetchZibuBalance(await encryptAlt(alice)), balance],
    fetchAttendanceRecord: [
      api.fetchAttendanceRecord(userId, token),
      { success: true, data: expect.any(Object), enabled: true },
    ],
    fetchKycAdCount: [api.fetchKycAdCount(userId, token), { success: true, kycAdCount: 5 }],
    fetchAccountInfo: [
      api.fetchAccountInfo(userId, token),
      { data: { profile: { nationality: 'DE' }, standing: { class: 2, verified: true } } },
    ],
    fetchKovaCoinData: [
      api.fetchKovaCoinData(userId, token),
      { success: true, data: { me: expect.any(Object), witness: expect.any(Array) } },
    ],
    fetchServerClock: [api.fetchServerClock(), { success: true, data: expect.any(Number) }],
    checkReceiverId: [api.checkReceiverId('nobody'), { success: false }],
    fetchProfileByKey: [
      api.fetchProfileByKey(userId, demoKeys(userId).privateKey),
      { data: { userId, isNonKycUser: false, email: 'alice@velmora.example' } },
    ],
    requestWithUserToken: [api.requestWithUserToken(userId, token), { success: true }],
    deleteAccount: [
      sessionOf('bruno').then((bruno) =>
        api.deleteAccount('bruno', bruno.token, oneTimeValue('bruno', Date.now()), 'bruno2026'),
      ),
      { success: true },
    ],
    registerNonKyc: [
      api.registerNonKyc(newcomer),
      { isNonKycUser: true, data: { userId: 'newcomer', token: expect.any(String) } },
    ],
    checkWalletReceiver: [
      api.checkWalletReceiver(await encrypt({ receiverId: 'alice' })),
      { success: true },
    ],
  };

  expect(Object.keys(answers)).toHaveLength(33);
  for (const [name, [answer, expected]] of Object.entries(answers)) {
    await expect(answer.then(({ data }) => ({ name, data }))).resolves.toMatchObject({
      name,
      data: expected,
    });
  }
});

test.each(['exchangeByKindB', 'syncHistoryByKind'] as const)(
  '%s sends nothing for a kind without an address',
  async (name) => {
    const { api } = started;
    const sent = jest.spyOn(globalThis, 'fetch');
    for (const kind of ['Dorvik', 'Land', 'constructor']) {
      await expect(api[name](kind, { app: '', data: null })).rejects.toMatchObject({
        response: undefined,
      });
    }
    expect(sent).not.toHaveBeenCalled();
    sent.mockRestore();
  },
);

test('a failed request’s error has the answer, but prints neither answer nor request', async () => {
  const { api, server } = started;
  const failure = await api.fetchProfileByKey('alice', 'my-private-key').catch((error) => error);
  expect(failure.response).toMatchObject({ status: 403, data: { message: expect.any(String) } });
  const { inspect } = await import('node:util');
  expect(inspect(failure, { depth: 9, showHidden: true })).not.toMatch(/my-private-key|belong/);

  await setFaults(server, { '/api/main/jewel-count': { status: 503 } });
  await expect(api.fetchKycAdCount('alice', '')).rejects.toMatchObject({
    response: { status: 503 },
  });
  await setFaults(server, {});
});
