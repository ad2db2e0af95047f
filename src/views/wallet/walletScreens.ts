import { lazyScreen } from '@/components/lazyScreen';

/** The pages of the wallet. */

export const WalletHomeScreen = lazyScreen(() => import('./menu/WalletHomeScreen'));
export const TrelpingScreen = lazyScreen(() => import('./trelping/TrelpingScreen'));
export const TrelpingInfoPage = lazyScreen(() => import('./trelping/TrelpingInfoPage'));
export const TransferScreen = lazyScreen(() => import('./transfer/screen/TransferScreen'));
export const ExchangeScreen = lazyScreen(() => import('./exchange/ExchangeScreen'));
export const AssetsListScreen = lazyScreen(() => import('./assets/AssetsListScreen'));
export const DorvikTransferScreen = lazyScreen(
  () => import('./transfer/screen/DorvikTransferScreen'),
);
export const CKovaTransferScreen = lazyScreen(
  () => import('./transfer/screen/CKovaTransferScreen'),
);
export const TokenizingScreen = lazyScreen(() => import('./tokenizing/TokenizingScreen'));
