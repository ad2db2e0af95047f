import type { ImageSourcePropType } from 'react-native';
import { rankPointsOf } from '@/helpers/gameRules';
import type { RankTierRow } from '@/store/game/content';
import {
  rankBronze,
  rankDiamond,
  rankGold,
  rankIron,
  rankPlatinum,
  rankSilver,
} from '@/views/velmo/shell/gameIcons';

export interface RankTierIconRow {
  id: number;
  name: string;
  imageUrl: ImageSourcePropType;
}

export const RANK_TIER_ICONS: readonly RankTierIconRow[] = [
  { id: 1, name: 'Iron', imageUrl: rankIron },
  { id: 2, name: 'Bronze', imageUrl: rankBronze },
  { id: 3, name: 'Silver', imageUrl: rankSilver },
  { id: 4, name: 'Gold', imageUrl: rankGold },
  { id: 5, name: 'Platinum', imageUrl: rankPlatinum },
  { id: 6, name: 'Diamond', imageUrl: rankDiamond },
];

const STEPS = ['I', 'II', 'III'];

/** Every tier is climbed in three steps. */
export const RANK_TIERS: readonly RankTierRow[] = RANK_TIER_ICONS.flatMap((tier, at) =>
  STEPS.map((number, step) => {
    const id = at * STEPS.length + step + 1;
    const name = `${tier.name} ${number}`;
    return { id, name, imageUrl: tier.imageUrl, maxValue: rankPointsOf(id), number };
  }),
);
