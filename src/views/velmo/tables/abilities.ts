import type { ImageSourcePropType } from 'react-native';
import type { GameAbility } from '@/api/contract/gameRecords';
import type { Ability } from '@/config/game/gameIds';
import { colors } from '@/config/theme';
import {
  iconAgility,
  iconIntelligence,
  iconPlus,
  iconPower,
} from '@/views/velmo/components/gameIcons';

export interface AbilityRow {
  id: number;
  /** Short, since it stands beside a bar. `name` can be read out. */
  title: string;
  /** The fields of the user's record: the whole value, and the part of it that comes from items. */
  name: Ability;
  secondName: keyof GameAbility;
  imageUrl: ImageSourcePropType;
  /** The colour in which the values are written. */
  bgColor: string;
  iconAction: ImageSourcePropType;
  type: string;
}

const shared = { iconAction: iconPlus, type: 'ability' };

export const GAME_ABILITIES: readonly AbilityRow[] = [
  {
    id: 1,
    title: 'Pow',
    name: 'power',
    secondName: 'powerBonus',
    imageUrl: iconPower,
    bgColor: colors.coin,
    ...shared,
  },
  {
    id: 2,
    title: 'Agi',
    name: 'agility',
    secondName: 'agilityBonus',
    imageUrl: iconAgility,
    bgColor: colors.action,
    ...shared,
  },
  {
    id: 3,
    title: 'Int',
    name: 'intelligence',
    secondName: 'intelligenceBonus',
    imageUrl: iconIntelligence,
    bgColor: colors.secondText,
    ...shared,
  },
];
