/*
 * Drives the whole form hook through the functions it returns, with the calls to the service
 * mocked and the real store behind it. `send` fills the form and presses its button; the tests
 * then look at the question, the toast or the balance. The fake clock stands at noon on 1 June
 * 2026 UTC, so the totals stored for the yearly limit belong to a known year.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { balanceFetchers } from '@/api/balanceApi';
import { CODE_UNVERIFIED_RECEIVER } from '@/api/contract/accountRoutes';
import * as historyApi from '@/api/historyApi';
import { RequestError } from '@/api/http';
import { transferApi } from '@/api/transferApi';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { transferKinds } from '../transferKinds';
import { useTransferForm } from './useTransferForm';
import { storeYearTotal } from './yearlyLimit';

// The hook is rendered without a navigator, so the page is simply said to be in focus. There is no
// `navigate` here: a test that lets a transfer succeed and waits for the move to the history has
// to add it.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
}));

type Coin = keyof typeof transferKinds;

/**
 * The async variant also lets promises settle between timers, which a plain step of the fake clock
 * would not.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(10));
const told = () => store.getState().messageToast.message;

// The level goes back to 0 each time, because the last test changes it.
beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 5, 1, 12) });
  jest.spyOn(console, 'log').mockImplementation();
  const anna = { userId: 'anna1', token: 'pass', class: 0, isNonKycUser: false };
  store.dispatch(accountActions.updateAccount(anna));
});

/** Fills the form and presses its button. The first request for the balance is already answered. */
async function send(coin: Coin, receiver: string, amount: string) {
  jest.spyOn(transferApi[coin], 'findReceiver').mockResolvedValue({ success: true });
  const { result } = renderHook(() => useTransferForm(transferKinds[coin]), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // The balance has to be answered before the amount is typed, since it decides how far the amount
  // is cut.
  await settle();
  act(() => {
    result.current.receiver.change(receiver);
    result.current.changeAmount(amount);
  });
  act(() => result.current.receiver.check());
  await settle();
  // `send` reads the amount and the checked ID from the last render, so it is pressed only after
  // the check has settled.
  act(() => result.current.send());
  await settle();
  return result;
}

/**
 * The history is empty, so nothing in it can tell that the refused transfer was made after all.
 */
function refuse(coin: Coin, error: RequestError) {
  jest.spyOn(historyApi, 'fetchHistory').mockResolvedValue([]);
  jest.spyOn(transferApi[coin], 'transfer').mockRejectedValue(error);
}

test('after a refusal the form shows what the user really has', async () => {
  // The user has sent something from another phone since the form was opened.
  jest.spyOn(balanceFetchers, 'cKova').mockResolvedValueOnce(100).mockResolvedValue(5);
  const refusal = { success: false, message: 'Your balance is too low.' } as const;
  refuse('cKova', new RequestError('refused', { status: 400, data: refusal }));

  const form = await send('cKova', 'ben22', '50');
  expect(form.current.confirmation).toMatchObject({ isVisible: true, order: { amount: 50 } });
  act(() => form.current.confirmation.confirm('secret'));
  await waitFor(() => expect(told()).toBe('Your balance is too low.'));
  await settle();
  // The first answer of 100 let the order of 50 pass. The refusal made the form ask again, and it
  // got 5.
  expect(form.current.balance).toMatchObject({ balance: 5, isCurrent: true });
});

test('a transfer to somebody without identity verification is refused with this reason', async () => {
  jest.spyOn(balanceFetchers, 'sKova').mockResolvedValue(100);
  const refusal = { success: false, message: 'No.', code: CODE_UNVERIFIED_RECEIVER } as const;
  refuse('sKova', new RequestError('refused', { status: 403, data: refusal }));
  const form = await send('sKova', 'ben22', '5');
  act(() => form.current.confirmation.confirm('secret'));
  // The code in the refusal wins over its message "No.".
  await waitFor(() => expect(told()).toMatch(/^This friend has to verify/));
});

test('the balance limits what can be typed, until it may be too low', async () => {
  jest
    .spyOn(balanceFetchers, 'cKova')
    .mockResolvedValueOnce(5)
    .mockRejectedValue(new RequestError('No answer'));
  const form = await send('cKova', 'ben22', '50');
  // A balance of 5 does not cover 50, so the text is cut to 4, which leaves room for the fee.
  expect(form.current.amount).toBe('4');
  // A failed refresh keeps the 5 on show but no longer as current, and from then on 50 stays as it
  // was typed.
  await act(() => expect(form.current.balance.refresh()).rejects.toThrow());
  act(() => form.current.changeAmount('50'));
  expect(form.current).toMatchObject({ amount: '50', balance: { balance: 5, isCurrent: false } });
});

/** The balance is 100, but the form learns of it only when the user wants to send. */
const openWithoutBalance = (coin: Coin) =>
  jest
    .spyOn(balanceFetchers, coin)
    .mockRejectedValueOnce(new RequestError('No answer'))
    .mockResolvedValue(100);

// Each row has to fail at its own check. The mocked service would accept "ben", so there it is the
// format check that refuses. 99.5 of 100 fails only because of the fee, and 60 is more than the 50
// that are left of the year's 50,000.
test.each<[string, Coin, receiver: string, amount: string, reason: RegExp]>([
  ['without a receiver', 'cKova', '', '5', /enter receiver ID/],
  ['to an ID that the check has refused', 'cKova', 'ben', '5', /check ID/],
  ['without an amount', 'cKova', 'ben22', '', /enter cKova amount/],
  ['of the whole balance, which leaves no fee', 'cKova', 'ben22', '99.5', /Not enough balance/],
  ['above the limit of the year', 'sKova', 'ben22', '60', /Max: 50ϟ/],
])('a transfer %s is not even asked about', async (_, coin, receiver, amount, reason) => {
  // Without a known balance nothing is cut while typing, so amounts that are too high reach the
  // checks made on sending.
  openWithoutBalance(coin);
  // The date of the row decides for which year the total counts.
  await storeYearTotal(49_950, { created: Date.now() });
  const form = await send(coin, receiver, amount);
  expect(told()).toMatch(reason);
  expect(form.current.confirmation.isVisible).toBe(false);
});

// Exactly the 50 that are left may still be sent. Level 1 has a higher limit, and cKova is not
// held to one.
test.each<[Coin, level: number, amount: string]>([
  ['sKova', 0, '50'],
  ['sKova', 1, '60'],
  ['cKova', 0, '60'],
])('the limit of the year lets %s at level %d send %s', async (coin, level, amount) => {
  openWithoutBalance(coin);
  await storeYearTotal(49_950, { created: Date.now() });
  store.dispatch(accountActions.updateAccount({ class: level }));
  const form = await send(coin, 'ben22', amount);
  expect(form.current.confirmation.isVisible).toBe(true);
});
