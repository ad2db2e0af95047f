import { type Started, startWithApi } from '../testing/testApi';

let started: Started;
beforeEach(async () => {
  started = await startWithApi();
});
afterEach(() => started.server.close());

test.each([
  // 99 after the fee, times the rate of the user's country.
  ['alice', 415.8],
  ['bruno', 198.99],
])(
  'an exchange gives %s what the form has shown, and refuses less than the least amount',
  async (userId, gain) => {
    const { api, envelopeWithAppName, envelopeAlt, sessionOf } = started;
    const session = await sessionOf(userId);
    const cKova = async () =>
      (await api.fetchCKovaBalance(await envelopeWithAppName(session))).data.data.balance;

    const before = await cKova();
    const body = await envelopeWithAppName({ ...session, amount: 100 });
    await api.exchangeByKindA('cKova', body);
    expect(await cKova()).toBe(Number((before + gain).toFixed(6)));

    const little = await envelopeAlt({ ...session, amount: 9 });
    await expect(api.exchangeCKovaZibuA('zibu', little)).rejects.toMatchObject({
      response: { status: 400 },
    });
  },
);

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
