import { comingScreen } from '@/components/ComingScreen';
import { lazyScreen } from '@/components/lazyScreen';

/** The pages of the wallet, with placeholders for those of later versions. */

export const WalletHomeScreen = lazyScreen(() => import('./menu/WalletHomeScreen'));
export const TrelpingScreen = comingScreen('The list of your Trelpings');
export const TrelpingInfoPage = comingScreen('What Trelping is');
export const TransferScreen = comingScreen('Sending sKova');
export const ExchangeScreen = comingScreen('The exchange');
export const AssetsListScreen = comingScreen('The list of your assets');
export const DorvikTransferScreen = comingScreen('Sending Dorvik');
export const CKovaTransferScreen = comingScreen('Sending cKova');
export const TokenizingScreen = comingScreen('Tokenizing');
