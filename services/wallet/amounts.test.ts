import { DECIMALS } from '@/config/generalConstants';
import { formatDecimalInput } from '@/helpers/numbers';
import { amountOf, readAmount, shownEntry } from '@/helpers/typedAmount';
import { exactSum } from '@/rules/exactSum';
import type { ExchangeKind } from '@/rules/exchangePairs';
import { transferFee } from '@/rules/fees';
import { clampAmount } from '@/views/wallet/components/clampAmount';
import { exchangeSums } from '@/views/wallet/exchange/form/exchangeSums';
import { clampToBalance } from '@/views/wallet/transfer/form/amounts';
import { type Started, startWithApi } from '../testing/testApi';

let started: Started;
beforeEach(async () => {
  started = await startWithApi();
});
afterEach(() => started.server.close());

const shownFor = (amount: string) => formatDecimalInput(amount, DECIMALS);

/** What a form holds after these keys. Each adds to the text that the field shows. */
const afterKeys = (keys: string, change: (amount: string) => string) =>
  [...keys].reduce((amount, key) => {
    const shown = shownFor(amount);
    return change(amountOf(readAmount(shown + key, [shownEntry(shown)], DECIMALS), DECIMALS));
  }, '');

const KEYS = [
  ['0.1234567', '0.123456'],
  ['0.000001', '0.000001'],
  ['004.10', '4.10'],
  ['1,5', '1.5'],
  ['1e1', '11'],
] as const;
const TOO_MUCH = '1e21000000';

test.each(['sKova', 'Dorvik', 'cKova'] as const)(
  'a transfer of %s costs what the field shows',
  async (coin) => {
    const { transferApi } = await import('@/api/transferApi');
    const { fetchHistory } = await import('@/api/historyApi');
    const { balance, transfer } = transferApi[coin];
    const session = await started.sessionOf('alice');
    const order = { receiver: 'bruno', memo: 'Tea', password: 'alice2026', timestamp: 0 };

    for (const [keys, shown] of [...KEYS, [TOO_MUCH]]) {
      const before = await balance(session);
      const amount = afterKeys(keys, (typed) => clampToBalance(typed, before));
      const most = shownFor(String(exactSum(before, -transferFee())));
      expect(shownFor(amount)).toBe(shown ?? most);
      await transfer(session, { ...order, amount: Number(amount) }, keys);
      const left = exactSum(before, -Number(shownFor(amount).replaceAll(',', '')), -transferFee());
      expect(await balance(session)).toBe(left);
      // By these fields the phone finds a payment whose answer was lost.
      const [, made] = await fetchHistory(coin, session, 0);
      expect(made).toMatchObject({ amount: Number(amount), to: 'bruno', memo: 'Tea' });
    }
    expect(await balance(session)).toBe(0);
  },
);

test.each<[ExchangeKind, ExchangeKind, keys: string]>([
  ['sKova', 'cKova', '10.1234567'],
  ['gKova', 'zibu', '0010,5'],
  ['lKova', 'sKova', TOO_MUCH],
  ['zibu', 'gKova', TOO_MUCH],
])(
  'an exchange of %s for %s after the keys %s gives what the form promises',
  async (from, to, keys) => {
    const { balanceFetchers } = await import('@/api/balanceApi');
    const { exchangeApi } = await import('@/api/exchangeApi');
    const session = await started.sessionOf('alice');
    const balances = async () => ({
      from: await balanceFetchers[from](session),
      to: await balanceFetchers[to](session),
    });

    const before = await balances();
    const amount = Number(afterKeys(keys, (typed) => clampAmount(typed, before.from)));
    const { fromAfter, toAfter } = exchangeSums({ from, to }, amount, before, 'DE');
    await exchangeApi.exchange({ from, to }, { ...session, amount }, 'any');
    expect(await balances()).toEqual({ from: fromAfter, to: toAfter });
  },
);
