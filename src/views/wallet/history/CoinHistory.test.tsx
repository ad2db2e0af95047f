import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { DAY_MS } from '@/rules/dates';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { open, pass, press, showWallet, told, type } from '@/views/wallet/testWallet';

test('a coin that can’t be sent opens its own history, which shows what is fetched for it', async () => {
  const services = await showWallet();
  await open('AssetsListScreen');
  fireEvent.press(within(screen.getByTestId('assetzibu')).getByText('zibu'));
  await pass(0.5);
  expect(screen.getByRole('button', { name: 'History: zibu' })).toBeOnTheScreen();

  const download = () => press('All: Download the full history').then(() => press('Yes'));
  // Without an amount the phone can't store it.
  services.made = { kind: 'zibu', row: { memo: 'Spins' } };
  await download();
  expect(services.asked).toContain('zibu/full-history-alt');
  expect(told()).toMatch(/network/);
  expect(screen.queryByTestId('transactionRow')).toBeNull();
  services.made.row = { memo: 'Spins', amount: 5 };
  await download();
  expect(screen.getByTestId('transactionRow')).toHaveTextContent(/Spins/);
  expect(screen.queryByRole('button', { name: 'Yes' })).toBeNull();

  services.payments = 1;
  services.made.row = { memo: 'Prize', amount: 5, hash: 'b', created: Date.now() };
  await press('Refresh the history');
  expect(screen.getAllByTestId('transactionRow')).toHaveLength(2);
});

test.each(['transfer', 'settlement'] as const)(
  'a screen reader tells a %s as a whole, and what it can do',
  async (kind) => {
    const services = await showWallet();
    services.made = { kind: 'cKova', row: { type: kind, memo: 'Tea', amount: 5 } };
    services.payments = 1;
    await open('CKovaTransferScreen');
    await show('History');
    const stops: (string | undefined)[] = [];
    for (let part = screen.getByTestId('transactionRow'); part.parent; part = part.parent) {
      if (typeof part.type === 'string' && part.props.accessible)
        stops.push(part.props.accessibilityRole);
    }
    expect(stops).toEqual([kind === 'settlement' ? 'button' : undefined]);
  },
);

const show = (tab: string) => {
  fireEvent.press(screen.getByText(tab));
  return pass(0.5);
};

test('a history is called empty only if this phone has it from its beginning', async () => {
  await showWallet();
  const registerAt = (created: number) =>
    act(async () => void store.dispatch(accountActions.updateAccount({ created })));
  await registerAt(Date.now());
  await open('DorvikTransferScreen');
  await show('History');
  expect(screen.getByText('No data found')).toBeOnTheScreen();

  await registerAt(Date.now() - DAY_MS);
  expect(screen.getByText(/from now on\. For the earlier ones, press “All”/)).toBeOnTheScreen();
  await press('All: Download the full history');
  await press('Yes');
  expect(screen.getByText('No data found')).toBeOnTheScreen();
});

test('a transfer that was fetched before a payment shows, also if the payment is refused', async () => {
  const services = await showWallet();
  await open('TransferScreen');
  await show('History');
  await show('Send');
  services.made = { kind: 'sKova', row: { memo: 'Tea', amount: 5 } };
  services.payments = 1;
  services.refusal = 'Wrong password.';
  type('receiverId', 'ben22');
  await press('Check');
  type('amount', '7');
  await press('Send');
  await press('Send');
  type('passwordPrompt', 'secret');
  await press('Confirm');
  expect(told()).toBe('Wrong password.');
  // The service tells of each transfer once.
  services.payments = 0;
  await show('History');
  expect(screen.getByTestId('transactionRow')).toHaveTextContent(/Tea/);
});

test('a transfer that was fetched while the user looked at the other page shows', async () => {
  const services = await showWallet();
  await open('TransferScreen');
  services.made = { kind: 'sKova', row: { memo: 'Tea', amount: 5 } };
  services.payments = 1;
  const answerAtOnce = jest.mocked(fetch).getMockImplementation();
  jest.mocked(fetch).mockImplementation(async (...request) => {
    const answer = await answerAtOnce?.(...request);
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return answer ?? Response.error();
  });
  await show('History');
  await show('Send');
  await pass(3);
  services.payments = 0;
  await show('History');
  await pass(3);
  expect(screen.getByTestId('transactionRow')).toHaveTextContent(/Tea/);
});
