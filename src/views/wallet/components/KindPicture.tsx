import { Image } from 'react-native';
import { assetKindIndex, WALLET_ASSET_KINDS } from '@/config/walletAssetKinds';

/** The picture of a kind of coin, by the kind's name. */
export const KindPicture = ({ kind, size = 30 }: { kind: string; size?: number }) => (
  <Image
    source={WALLET_ASSET_KINDS[assetKindIndex(kind)]?.image}
    style={{ width: size, height: size }}
  />
);
