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
  idempotencyKey: 'first',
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
