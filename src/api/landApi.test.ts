/*
 * Checks `landApi` from the call down to the encrypted text that `fetch` gets, and back. `answer`
 * encrypts replies as the service would, and `lastSent` decrypts the latest request, so the tests
 * compare plain objects.
 */
import { REJECT_CODE } from './contract/landRecords';
import { IDEMPOTENCY_KEY } from './contract/route';
import { landApi } from './landApi';
import { decodeWithLandPassphrase, encodeWithLandPassphrase } from './landPayloadCipher';

const ask = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'log');

/**
 * A reply is the bare encrypted text, whereas a request wraps it in JSON under `key`.
 */
const answer = (reply: object) => new Response(encodeWithLandPassphrase(reply).key);
const lastSent = () =>
  decodeWithLandPassphrase(JSON.parse(String(ask.mock.lastCall?.[1]?.body)).key);

/**
 * `valuePrice` and `unit` must not be sent, and the payment `coin` goes out as `kova`.
 */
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
  await landApi.purchaseLand(ORDER, 'first');
  // Compared as text, so that an additional field or another order of the fields fails too.
  expect(JSON.stringify(lastSent())).toBe(
    '{"mainnetId":"anna","quadKey":"1321103023","type":"standard","quantity":2,"payment":"kova","token":"my-token"}',
  );
  expect(ask.mock.lastCall?.[1]?.headers).toMatchObject({ [IDEMPOTENCY_KEY]: 'first' });
  await landApi.purchaseLand({ ...ORDER, payment: 'coupon' }, 'second');
  expect(lastSent()).toMatchObject({ payment: 'coupon' });
  // The reply holds the token inside `updatedUser`, so it has to be left out of the log at every
  // depth.
  expect(JSON.stringify(log.mock.calls)).not.toContain('my-token');
});

test.each([
  [409, 409],
  // Whoever placed the order then asks what has become of it, and sends the user to the sign-in.
  [REJECT_CODE, 401],
])(
  'an order that is refused with the code %d fails with the status %d and the reason',
  async (code, status) => {
    // The refusal comes with HTTP status 200, so the status in the error can only stem from the
    // code inside the reply.
    ask.mockImplementation(async () => answer({ success: false, error: { code, message: 'No.' } }));
    const response = { status, data: { success: false, message: 'No.' } };
    await expect(landApi.purchaseLand(ORDER, 'first')).rejects.toMatchObject({ response });
  },
);

test('only the choice of a type ends without an error when no answer comes', async () => {
  const { mainnetId, token, quadKey } = ORDER;
  // One answer has no usable status, the other has status 200 but a text that can't be decrypted.
  for (const failure of [() => Response.error(), () => new Response('<html>', { status: 200 })]) {
    ask.mockImplementation(async () => failure());
    await expect(landApi.purchaseLand(ORDER, 'first')).rejects.toThrow();
    const choice = { mainnetId, token, selectType: 'USE_BLKOVA' } as const;
    // `postSelectType` catches the error and turns it into a refusal, so its caller has to look at
    // `success`.
    await expect(landApi.postSelectType(choice)).resolves.toMatchObject({ success: false });
    await expect(landApi.signInLand(ORDER)).rejects.toThrow();
    await expect(landApi.fetchMyLands(ORDER)).rejects.toThrow();
    await expect(landApi.fetchTileInfo(quadKey, mainnetId, token)).rejects.toThrow();
  }
});
