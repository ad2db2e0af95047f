import type { NavigationProp } from '@react-navigation/native';
import type { Routes } from '@/config/routes';
import { EMPTY_MARK } from '@/config/textConstants';
import {
  DORVIK_SIGN,
  KOVA_SIGN,
  WALLET_ASSET_KINDS,
  type WalletAssetKind,
} from '@/config/walletAssetKinds';

const SHORT_LIST: readonly string[] = ['gKova', 'cKova', 'zibu', 'Land'];

/**
 * The row of bKova may come only after the others have been drawn. There it pushes nothing away that the
 * user is about to open: below it is only Land.
 */
const isLast = ({ name }: WalletAssetKind) => name === 'bKova' || name === 'Land';

const FULL_LIST = [
  ...WALLET_ASSET_KINDS.filter((kind) => !isLast(kind)),
  ...WALLET_ASSET_KINDS.filter(isLast),
];

/** Users without identity verification have only some of the kinds. */
export const listedKinds = (isNonKycUser = false): readonly WalletAssetKind[] =>
  isNonKycUser ? FULL_LIST.filter(({ name }) => SHORT_LIST.includes(name)) : FULL_LIST;

export function formatAssetAmount(name: WalletAssetKind['name'], balance?: string): string {
  if (balance === undefined) return EMPTY_MARK;
  if (name === 'Land') return balance;
  return balance + (name === 'Dorvik' ? DORVIK_SIGN : KOVA_SIGN);
}

type TransferRoute = 'TransferScreen' | 'CKovaTransferScreen' | 'DorvikTransferScreen';

/** Users can send these to each other. The histories of the others are on the page of the exchange. */
const assetTargets: Partial<Record<WalletAssetKind['name'], TransferRoute>> = {
  sKova: 'TransferScreen',
  cKova: 'CKovaTransferScreen',
  Dorvik: 'DorvikTransferScreen',
};

/** Opens the page from which the kind can be sent, or else its history. Land has neither. */
export function openAssetScreen(
  navigation: Pick<NavigationProp<Routes>, 'navigate'>,
  { id, name }: WalletAssetKind,
): void {
  if (name === 'Land') return;
  const transfer = assetTargets[name];
  if (transfer) {
    navigation.navigate(transfer, { screen: 'TransferForm' });
  } else {
    const params = { coin: { coinId: id } };
    navigation.navigate('ExchangeScreen', { screen: 'ExchangeHistory', params });
  }
}
