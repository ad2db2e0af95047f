import { getIpLocation } from './ipLocation';
import { landApi } from './landApi';
import { decodeWithLandPassphrase, encodeWithLandPassphrase } from './landPayloadCipher';

const ask = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'log');

const answer = (reply: object) => new Response(encodeWithLandPassphrase(reply).key);
const lastSent = () =>
  decodeWithLandPassphrase(JSON.parse(String(ask.mock.lastCall?.[1]?.body)).key);

const ORDER = {
  mainnetId: 'anna',
  token: 'my-token',
  quadKey: '1321103023',
  quantity: 2,
  type: 'standard',
  payment: 'coin',
  valuePrice: 8078,
  unit: 'ϟ',
};

beforeEach(() => {
  ask.mockReset();
  log.mockReset().mockImplementation();
});

test('an order goes out without what is only shown, in the service’s own words', async () => {
  ask.mockImplementation(async () => answer({ success: true, updatedUser: { token: 'my-token' } }));
  await landApi.purchaseLand(ORDER);
  expect(JSON.stringify(lastSent())).toBe(
    '{"mainnetId":"anna","quadKey":"1321103023","type":"standard","quantity":2,"payment":"kova","token":"my-token"}',
  );
  await landApi.purchaseLand({ ...ORDER, payment: 'coupon' });
  expect(lastSent()).toMatchObject({ payment: 'coupon' });
  expect(JSON.stringify(log.mock.calls)).not.toContain('my-token');
});

test('only a purchase and the choice of a type end without an error when no answer comes', async () => {
  const { mainnetId, token, quadKey } = ORDER;
  for (const failure of [() => Response.error(), () => new Response('<html>', { status: 200 })]) {
    ask.mockImplementation(async () => failure());
    await expect(landApi.purchaseLand(ORDER)).resolves.toBeUndefined();
    const choice = { mainnetId, token, selectType: 'USE_BLKOVA' } as const;
    await expect(landApi.postSelectType(choice)).resolves.toMatchObject({ success: false });
    await expect(landApi.signInLand(ORDER)).rejects.toThrow();
    await expect(landApi.fetchMyLands(ORDER)).rejects.toThrow();
    await expect(landApi.fetchTileInfo(quadKey, mainnetId, token)).rejects.toThrow();
  }
});

const SEOUL = { longitude: 127.024612, latitude: 37.5326 };

test.each<[what: string, answers: (Response | Error)[], found: object]>([
  [
    'the first service knows it',
    [Response.json({ longitude: '8.5', latitude: 0 })],
    { longitude: '8.5', latitude: 0 },
  ],
  [
    'the second one is asked after an empty answer',
    [new Response(''), Response.json({ longitude: 2, latitude: 3 })],
    { longitude: 2, latitude: 3 },
  ],
  ['neither says anything', [new Response(''), new Response('')], SEOUL],
  [
    'a failure ends the search',
    [new Response('', { status: 500 }), Response.json({ longitude: 2, latitude: 3 })],
    SEOUL,
  ],
  ['no connection', [new Error('offline')], SEOUL],
])('the location by network address: %s', async (_, answers, found) => {
  for (const one of answers) {
    if (one instanceof Error) ask.mockRejectedValueOnce(one);
    else ask.mockResolvedValueOnce(one);
  }
  expect(await getIpLocation()).toEqual(found);
});
