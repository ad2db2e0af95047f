import { comingScreen } from '@/components/ComingScreen';
import { lazyScreen } from '@/components/lazyScreen';

/** The pages of the wallet, with placeholders for those of later versions. */

export const WalletHomeScreen = lazyScreen(() => import('./menu/WalletHomeScreen'));
export const TrelpingScreen = comingScreen('The list of your Trelpings');
export const TrelpingInfoPage = comingScreen('What Trelping is');
export const TransferScreen = lazyScreen(() => import('./transfer/screen/TransferScreen'));
export const ExchangeScreen = comingScreen('The exchange');
export const AssetsListScreen = comingScreen('The list of your assets');
export const DorvikTransferScreen = lazyScreen(
  () => import('./transfer/screen/DorvikTransferScreen'),
);
export const CKovaTransferScreen = lazyScreen(
  () => import('./transfer/screen/CKovaTransferScreen'),
);
export const TokenizingScreen = comingScreen('Tokenizing');
