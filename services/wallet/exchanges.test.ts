import { type Started, startWithApi } from '../testing/testApi';

let started: Started;
beforeEach(async () => {
  started = await startWithApi();
});
afterEach(() => started.server.close());

test('an exchange gives what the form has shown, and refuses less than the least amount', async () => {
  const { api, envelopeWithAppName, envelopeAlt, sessionOf } = started;
  const alice = await sessionOf('alice');
  const cKova = async () =>
    (await api.fetchCKovaBalance(await envelopeWithAppName(alice))).data.data.balance;

  const before = await cKova();
  const body = await envelopeWithAppName({ ...alice, amount: 100 });
  await Promise.all([api.exchangeByKindA('cKova', body), api.exchangeByKindA('cKova', body)]);
  // 99 after the fee, times 4.2 for the country of alice.
  expect(await cKova()).toBe(Number((before + 415.8).toFixed(6)));

  const little = await envelopeAlt({ ...alice, amount: 9 });
  await expect(api.exchangeCKovaZibuA('zibu', little)).rejects.toMatchObject({
    response: { status: 400 },
  });
});

const OFFERED_TO_ALL = ['gKova to cKova', 'gKova to zibu', 'cKova to gKova', 'zibu to gKova'];
const OFFERED_TO_VERIFIED = [
  ...['sKova to cKova', 'sKova to lKova', 'lKova to sKova', 'aKova to sKova', 'rKova to sKova'],
  ...OFFERED_TO_ALL,
];

test.each([
  ['alice', OFFERED_TO_VERIFIED],
  ['carol', OFFERED_TO_ALL],
])('%s can exchange what the form offers, and nothing else', async (userId, offered) => {
  const { api, envelopeWithAppName, envelopeAlt, sessionOf } = started;
  const request = { ...(await sessionOf(userId)), amount: 10 };
  const made: string[] = [];
  for (const kind of ['gKova', 'lKova', 'aKova', 'mKova', 'rKova', 'bKova', 'cKova', 'zibu']) {
    const body = await (kind === 'zibu' ? envelopeAlt : envelopeWithAppName)(request);
    const ways = {
      [`sKova to ${kind}`]: api.exchangeByKindA,
      [`${kind} to sKova`]: api.exchangeByKindB,
      [`gKova to ${kind}`]: api.exchangeCKovaZibuA,
      [`${kind} to gKova`]: api.exchangeCKovaZibuB,
    };
    for (const [way, exchange] of Object.entries(ways)) {
      await exchange(kind, body).then(
        () => made.push(way),
        () => {},
      );
    }
  }
  expect(made.sort()).toEqual([...offered].sort());
});
