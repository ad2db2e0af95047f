import { SCHEMA_NAMES_DEFAULT as SCHEMAS } from './schemaNames';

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

/**
 * `name` is both the text that users see and the key of the kind's balance and address. `image` is the name
 * of its picture, which `KindPicture` shows.
 */
export const WALLET_ASSET_KINDS = [
  { id: SKOVA_INDEX, name: 'sKova', image: 'sKova' },
  { id: AKOVA_INDEX, name: 'aKova', image: 'aKova' },
  { id: BKOVA_INDEX, name: 'bKova', image: 'bKova' },
  { id: LKOVA_INDEX, name: 'lKova', image: 'lKova' },
  { id: GKOVA_INDEX, name: 'gKova', image: 'gKova' },
  { id: RKOVA_INDEX, name: 'rKova', image: 'rKova' },
  { id: CKOVA_INDEX, name: 'cKova', image: 'cKova' },
  { id: ZIBU_INDEX, name: 'zibu', image: 'icon-walkToken' },
  { id: DORVIK_INDEX, name: 'Dorvik', image: 'free-icon' },
  { id: LAND_INDEX, name: 'Land', image: 'icon-land' },
] as const;

export type WalletAssetKind = (typeof WALLET_ASSET_KINDS)[number];

/** The number of the kind with this name, or -1. */
export const assetKindIndex = (name: string): number =>
  WALLET_ASSET_KINDS.findIndex((kind) => kind.name === name);

export { WALLET_SYNC_KEYS } from './storageKeys';

export const DORVIK_SIGN = '₰';
export const KOVA_SIGN = 'ϟ';

/** The cooldown of a history's refresh button, in seconds. */
export const WALLET_REFRESH_COOLDOWN = 30;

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
