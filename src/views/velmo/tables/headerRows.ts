/*
 * Lists the balances for the header in two selections, one with Walk and Kova and one with Energy.
 */
import type { ImageSourcePropType } from 'react-native';
import { colors } from '@/config/theme';
import {
  iconDol,
  iconEnergy,
  iconKovaToken,
  iconWalk,
  iconWalkToken,
} from '@/views/velmo/components/gameIcons';

/** A balance in the header of the game. Its name is also its label. */
export interface HeaderStatRow {
  id: number;
  name: 'Dol' | 'Zibu' | 'Walk' | 'Kova' | 'Energy';
  imageUrl: ImageSourcePropType;
  bgColor: string;
  status?: boolean;
  title?: string;
}

const shared = { bgColor: colors.raised, status: true };

/**
 * This object and `zibu` stand in both lists, so a change to them shows in both.
 */
const dol: HeaderStatRow = { id: 1, name: 'Dol', imageUrl: iconDol, ...shared };
const zibu: HeaderStatRow = { id: 2, name: 'Zibu', imageUrl: iconWalkToken, ...shared };

export const GAME_STATUS_ROWS: readonly HeaderStatRow[] = [
  dol,
  zibu,
  { id: 3, name: 'Walk', imageUrl: iconWalk, ...shared },
  { id: 4, name: 'Kova', imageUrl: iconKovaToken, ...shared },
];

/**
 * Ids are unique only within a list: 3 is Walk above and Energy here. Energy leaves out `shared`
 * and so has no `status`.
 */
export const GAME_POINT_ROWS: readonly HeaderStatRow[] = [
  dol,
  zibu,
  { id: 3, name: 'Energy', title: 'SP', imageUrl: iconEnergy, bgColor: colors.line },
];
