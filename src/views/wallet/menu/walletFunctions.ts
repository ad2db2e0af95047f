import type { ImageSourcePropType } from 'react-native';
import { TRELPING_NAME } from '@/config/textConstants';
import assets from '@/static/images_v2/wallet/assets.png';
import cKova from '@/static/images_v2/wallet/cKova120.png';
import exchange from '@/static/images_v2/wallet/exchange.png';
import sKova from '@/static/images_v2/wallet/sKova120.png';
import tokenizing from '@/static/images_v2/wallet/tokenizing.png';
import trelping from '@/static/images_v2/wallet/trelping.png';
import zibu from '@/static/images_v2/wallet/zibu120.png';

interface WalletFunction {
  icon: ImageSourcePropType;
  /** A name, or the key of a text. */
  label: string;
  /** Its tile is filled with mint: the one to press first. */
  isMain?: true;
  /** Users without identity verification don't have it. */
  needsVerification?: true;
  /** Without a page the button is disabled. */
  opens?:
    | 'TrelpingScreen'
    | 'TransferScreen'
    | 'CKovaTransferScreen'
    | 'ExchangeScreen'
    | 'AssetsListScreen'
    | 'TokenizingScreen';
}

const ALL: readonly WalletFunction[] = [
  { icon: trelping, label: TRELPING_NAME, opens: 'TrelpingScreen', needsVerification: true },
  { icon: sKova, label: 'sKova', opens: 'TransferScreen', needsVerification: true },
  { icon: cKova, label: 'cKova', opens: 'CKovaTransferScreen' },
  { icon: exchange, label: 'Exchange', opens: 'ExchangeScreen' },
  { icon: assets, label: 'Assets', opens: 'AssetsListScreen', isMain: true },
  { icon: tokenizing, label: 'Tokenizing', opens: 'TokenizingScreen' },
  { icon: zibu, label: 'Zibu' },
];

export const walletFunctions = (isNonKycUser: boolean): readonly WalletFunction[] =>
  isNonKycUser ? ALL.filter(({ needsVerification }) => !needsVerification) : ALL;
