import { Image, type ImageSourcePropType } from 'react-native';
import {
  assetKindIndex,
  WALLET_ASSET_KINDS,
  type WalletAssetKind,
} from '@/config/walletAssetKinds';
import aKova from '@/static/images_v2/wallet/aKova.png';
import bKova from '@/static/images_v2/wallet/bKova.png';
import cKova from '@/static/images_v2/wallet/cKova.png';
import dorvik from '@/static/images_v2/wallet/free-icon.png';
import gKova from '@/static/images_v2/wallet/gKova.png';
import lKova from '@/static/images_v2/wallet/lKova.png';
import rKova from '@/static/images_v2/wallet/rKova.png';
import sKova from '@/static/images_v2/wallet/sKova.png';
import land from '@/views/velmo/static/icon-game/icon-land.png';
import zibu from '@/views/velmo/static/icon-game/icon-walkToken.png';

const pictures: Readonly<Record<WalletAssetKind['image'], ImageSourcePropType>> = {
  sKova,
  aKova,
  bKova,
  lKova,
  gKova,
  rKova,
  cKova,
  'icon-walkToken': zibu,
  'free-icon': dorvik,
  'icon-land': land,
};

/** The picture of an asset kind, by the kind's name. */
export function KindPicture({ kind, size = 30 }: { kind: string; size?: number }) {
  const row = WALLET_ASSET_KINDS[assetKindIndex(kind)];
  return <Image source={row && pictures[row.image]} style={{ width: size, height: size }} />;
}
