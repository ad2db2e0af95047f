import type { ImageSourcePropType } from 'react-native';
import aKova from '@/static/images_v2/wallet/aKova.png';
import bKova from '@/static/images_v2/wallet/bKova.png';
import cKova from '@/static/images_v2/wallet/cKova.png';
import dorvik from '@/static/images_v2/wallet/free-icon.png';
import gKova from '@/static/images_v2/wallet/gKova.png';
import lKova from '@/static/images_v2/wallet/lKova.png';
import rKova from '@/static/images_v2/wallet/rKova.png';
import sKova from '@/static/images_v2/wallet/sKova.png';
// biome-ignore lint/style/noRestrictedImports: a picture that the game shows too, no code.
import land from '@/views/velmo/static/icon-game/icon-land.png';
// biome-ignore lint/style/noRestrictedImports: a picture that the game shows too, no code.
import zibu from '@/views/velmo/static/icon-game/icon-walkToken.png';
import { SCHEMA_NAMES_DEFAULT as SCHEMAS } from './schemaNames';
import { STORAGE_KEYS as KEYS } from './storageKeys';

/** The numbers of the asset kinds. In each list below, a kind's entry is at its number. */
export const SKOVA_INDEX = 0;
export const AKOVA_INDEX = 1;
export const BKOVA_INDEX = 2;
export const LKOVA_INDEX = 3;
export const GKOVA_INDEX = 4;
export const RKOVA_INDEX = 5;
export const CKOVA_INDEX = 6;
export const ZIBU_INDEX = 7;
export const DORVIK_INDEX = 8;
/** Land has neither a balance nor a history in the wallet. */
export const LAND_INDEX = 9;

export const DORVIK_SYNC_KEY = KEYS.DORVIK_SYNC_TIMESTAMP;
export const CKOVA_SYNC_KEY = KEYS.CKOVA_LAST_SYNC_KEY;

const kind = <const Id extends number, const Name extends string>(
  id: Id,
  name: Name,
  image: ImageSourcePropType,
) => ({ id, name, image });

/** `name` is both the text that users see and the key of the kind's balance and address. */
export const WALLET_ASSET_KINDS = [
  kind(SKOVA_INDEX, 'sKova', sKova),
  kind(AKOVA_INDEX, 'aKova', aKova),
  kind(BKOVA_INDEX, 'bKova', bKova),
  kind(LKOVA_INDEX, 'lKova', lKova),
  kind(GKOVA_INDEX, 'gKova', gKova),
  kind(RKOVA_INDEX, 'rKova', rKova),
  kind(CKOVA_INDEX, 'cKova', cKova),
  kind(ZIBU_INDEX, 'zibu', zibu),
  kind(DORVIK_INDEX, 'Dorvik', dorvik),
  kind(LAND_INDEX, 'Land', land),
] as const;

export type WalletAssetKind = (typeof WALLET_ASSET_KINDS)[number];

/** The number of the kind with this name, or -1. */
export const assetKindIndex = (name: string): number =>
  WALLET_ASSET_KINDS.findIndex((kind) => kind.name === name);

export { EXCHANGE_MIN_AMOUNT } from './exchangeRules';
export { WALLET_SYNC_KEYS } from './storageKeys';

export const DORVIK_SIGN = '₰';
export const KOVA_SIGN = 'ϟ';

/** How long a history's refresh button stays disabled after a press, in seconds. */
export const WALLET_REFRESH_COOLDOWN = 30;

/** The storage key of the time when sKova's history was last refreshed. */
export const WALLET_TEXT_A = KEYS.HISTORY_REFRESH_STAMP_KEY;
/** The storage key that tells whether whole histories can be downloaded. */
export const WALLET_TEXT_B = KEYS.FULL_HISTORY_FLAG_KEY;
/** The storage key of the time when the exchange's histories were last refreshed. */
export const WALLET_TEXT_C = KEYS.EXCHANGE_REFRESH_STAMP;

export const WALLET_HISTORY_SCHEMAS = [
  SCHEMAS.SKOVA_SCHEMA,
  SCHEMAS.AKOVA_SCHEMA,
  SCHEMAS.BKOVA_SCHEMA,
  SCHEMAS.LKOVA_SCHEMA,
  SCHEMAS.GKOVA_SCHEMA,
  SCHEMAS.RKOVA_SCHEMA,
  SCHEMAS.CKOVA_TX_HISTORY_SCHEMA,
  SCHEMAS.ZIBU_SCHEMA,
  SCHEMAS.DORVIK_TX_HISTORY_SCHEMA,
] as const;
