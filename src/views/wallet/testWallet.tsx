import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import type { HistoryRow } from '@/api/contract/records';
import type { TokenizingStatusData } from '@/api/contract/tokenizingRoutes';
import { OrderNews } from '@/components/OrderNews';
import type { Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { emptyTables } from '@/database/userTables';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { delay } from '@/helpers/time/delay';
import { accountActions, splashActions, toastActions } from '@/store/actionCreators';
import { hidePopup } from '@/store/feedback';
import { answering, noConnection } from '@/store/sagas/testWorkers';
import { store } from '@/store/store';
import WalletStack from './WalletStack';
import * as pages from './walletScreens';

/** For tests: the wallet as a user has it on the phone, and the services that it asks. */

export type WalletPage = keyof typeof pages;

interface WalletServices {
  /** Of every kind. A payment doesn't change it. */
  balance: number;
  /** How many payments have arrived. */
  payments: number;
  /** The address of each request: the kind, and what was asked for. */
  asked: string[];
  /** What the history of a kind has after a payment, and the whole one before it too. Without a kind, nobody has paid. */
  made: {
    kind?: string;
    row?: Partial<HistoryRow>;
    /** What the services have answered to the payment, for a phone that asks again. */
    answer?: object;
  };
  /** How long each answer takes. */
  seconds: number;
  /** Requests that get no answer. */
  lost: ('balance' | 'cancel-order' | 'history' | 'payment' | 'reset')[];
  /** Why payments are refused. */
  refusal?: string;
  /** How far the user is with tokenizing. */
  tokenizing: TokenizingStatusData;
}

const NOON = Date.UTC(2026, 5, 1, 12);
const FIGURES = { least: 100, unit: 100 };
const TOKENIZING: TokenizingStatusData = {
  status: 'TOKENIZING',
  wallet: { address: '0x1', state: 'REGISTERED', confirmed: true, code: 'A1', date: 1 },
  figures: { KOVA: FIGURES, DORVIK: FIGURES },
};

async function answer(services: WalletServices, address: string): Promise<Response> {
  const [kind, path = ''] = address.replace('wallet', 'Dorvik').split('/').slice(-2);
  const isWhole = path.startsWith('full-history');
  const request = /^(transfer$|from-|to-|tokenize-)/.test(path)
    ? 'payment'
    : path.replace(/^full-history.*/, 'history');
  services.asked.push(`${kind}/${path}`);
  if (services.seconds) await delay(1000 * services.seconds);
  if (request === 'payment') services.payments += 1;
  const { balance, payments, made, lost, refusal: message } = services;
  if (lost.some((one) => one === request)) return noConnection();
  if (request === 'payment' && message) return answering(409, { success: false, message })();

  const row = { from: 'anna1', to: 'velmora', hash: 'a', created: NOON + 1, ...made.row };
  const rows = (payments > 0 || isWhole) && kind === made.kind ? [row] : [];
  const told: Record<string, object> = {
    balance: { balance, sKovaBalance: balance },
    history: kind === 'sKova' ? rows : { rows },
    status: services.tokenizing,
    'cancel-order': {
      isMade: made.kind !== undefined,
      answer: made.answer,
      refusal: message && { status: 409, data: { success: false, message } },
    },
  };
  return answering(200, { success: true, data: told[request] ?? [] })();
}

const navigation = createNavigationContainerRef<Routes>();

/** Signs a German user in who has 1000.5 of each coin. What the test changes in the result holds at once. */
export async function showWallet(): Promise<WalletServices> {
  const services: WalletServices = {
    balance: 1000.5,
    payments: 0,
    asked: [],
    made: {},
    seconds: 0,
    lost: [],
    tokenizing: TOKENIZING,
  };
  jest.useFakeTimers({ now: NOON });
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(globalThis, 'fetch').mockImplementation((address) => answer(services, `${address}`));
  jest.mocked(View.prototype.measure).mockImplementation((tell) => tell(0, 0, 100, 44, 0, 0));
  await emptyTables();
  await keyValueStore.removeMany(Object.values(STORAGE_KEYS));
  await Promise.all(Object.values(pages).map((page) => page.preload()));
  const anna = { userId: 'anna1', token: 'pass', nationality: 'DE', isNonKycUser: false };
  store.dispatch(accountActions.updateAccount(anna));
  store.dispatch(splashActions.updateSplash({ isSplash: false, isAuth: false }));
  start();
  return services;
}

function start() {
  hidePopup(store.dispatch);
  store.dispatch(toastActions.updateToast({ message: '', visible: false }));
  render(
    <Provider store={store}>
      <OrderNews />
      <NavigationContainer ref={navigation}>
        <WalletStack />
      </NavigationContainer>
    </Provider>,
  );
}

/** Closes the app and starts it again. What the phone has stored stays. */
export async function restart() {
  screen.unmount();
  start();
  await pass(0.5);
}

/** Half a second at a time, since what a screen shows next sets its timers only after each step. */
export async function pass(seconds: number) {
  for (let step = 0; step < 2 * seconds; step += 1) {
    await act(() => jest.advanceTimersByTimeAsync(500));
  }
}

/** Opens a page of the wallet, and closes all others. */
export async function open(page: WalletPage) {
  act(() => navigation.reset({ routes: [{ name: page }] }));
  await pass(0.5);
}

/** Opens a page over the one on show. */
export async function openAbove(page: WalletPage) {
  act(() => navigation.dispatch(StackActions.push(page)));
  await pass(0.5);
}

export const type = (testID: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(testID), text);

/** Of several buttons with this name it presses the one in the window on top. */
export async function press(name: string) {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1) ?? screen.root);
  await pass(0.5);
}

/** The text of the last toast. */
export const told = () => store.getState().messageToast.message;
