import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { TrelpingState } from '@/api/contract/records';
import { RequestError } from '@/api/http';
import { trelpingApi } from '@/api/trelpingApi';
import { realmUpsert } from '@/database/realmStore';
import { emptyTables } from '@/database/userTables';
import { DAY_MS } from '@/rules/dates';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { useTrelpings } from './useTrelpings';

const tellNewest = (newest?: Partial<TrelpingState>) =>
  jest.spyOn(trelpingApi, 'newest').mockResolvedValue(newest as TrelpingState | undefined);

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Opens the page of a user whose last Trelping was paid at this time. */
async function open(paidAt: number) {
  await realmUpsert('TRELPING_SCHEMA_NEW', {
    ...{ id: 1, munber: 1 },
    ...{ trelpingTimestamp: paidAt, endTimestamp: paidAt },
  });
  const { result } = renderHook(useTrelpings, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await pass(1000);
  return result;
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  tellNewest();
  await emptyTables();
  store.dispatch(accountActions.updateAccount({ userId: 'anna1', isNonKycUser: false }));
});

test('the button opens while the page is open', async () => {
  const page = await open(Date.now() - 7 * DAY_MS + 60_000);
  expect(page.current.button.isOpen).toBe(false);
  await pass(60_000);
  expect(page.current.button.isOpen).toBe(true);
});

test('a Trelping whose answer was lost shows by itself, and so does what it has paid', async () => {
  const page = await open(Date.now() - 8 * DAY_MS);
  jest.spyOn(trelpingApi, 'request').mockRejectedValue(new RequestError('No answer'));
  const asked = { munber: 2, createdTimestamp: Date.now(), processing: true };
  tellNewest(asked);
  act(() => page.current.request());
  await pass(1000);
  expect(store.getState().messageToast.message).toMatch(/network/);
  expect(page.current.button).toEqual({ isOpen: false, label: 'Processing' });

  const paidAt = Date.now();
  tellNewest({ ...asked, trelpingTimestamp: paidAt, endTimestamp: paidAt, amount: 5 });
  await pass(10_000);
  expect(page.current.shown?.rows).toMatchObject([{ munber: 2, amount: 5 }, { munber: 1 }]);
});
