/*
 * Gives each gender a row with its name and picture, and with its code twice: as the number `id`
 * and as the text `value`.
 */
import type { ImageSourcePropType } from 'react-native';
import { GENDERS } from '@/config/game/gameIds';
import boy from '@/views/velmo/static/beauty/boy/boy.png';
import girl from '@/views/velmo/static/beauty/girl/girl_1.png';

export interface GenderRow {
  id: number;
  name: string;
  imageUrl: ImageSourcePropType;
  /** The gender's code as a text. */
  value: string;
}

export const GAME_GENDERS: readonly GenderRow[] = [
  { id: GENDERS.boy, name: 'Boy', imageUrl: boy, value: `${GENDERS.boy}` },
  { id: GENDERS.girl, name: 'Girl', imageUrl: girl, value: `${GENDERS.girl}` },
];
