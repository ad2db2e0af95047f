import { screen } from '@testing-library/react-native';
import { store } from '@/store/store';
import { open, press, showWallet, told, type } from '@/views/wallet/testWallet';

test('an outside address stays until the service has given it up, and a copied one loses its line break', async () => {
  const services = await showWallet();
  const address = '0x52908400098527886e0f7030069857d2e4169ee7';
  const wallet = { address, state: 'WAITING', confirmed: false, code: 'A1', date: 1 } as const;
  services.tokenizing = { status: 'REGISTED', wallet };
  services.lost = ['reset'];
  await open('TokenizingScreen');
  await press('Reset');
  await press('Confirm');
  expect(told()).toMatch(/network/);
  expect(screen.getByTestId('addressState')).toBeOnTheScreen();

  services.lost = [];
  await press('Reset');
  await press('Confirm');
  expect(store.getState().messageToast.visible).toBe(false);
  type('walletAddress', `${address}\n`);
  await press('Register');
  expect(screen.getByText(address)).toBeOnTheScreen();
});
