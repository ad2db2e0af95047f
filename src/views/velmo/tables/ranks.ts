import type { ImageSourcePropType } from 'react-native';
import { RANK_STEPS, RANK_TIER_NAMES } from '@/config/game/gameIds';
import { rankPointsOf } from '@/rules/gameRules';
import type { RankTierRow } from '@/store/game/content';
import {
  rankBronze,
  rankDiamond,
  rankGold,
  rankIron,
  rankPlatinum,
  rankSilver,
} from '@/views/velmo/components/gameIcons';

interface RankTierIconRow {
  id: number;
  name: string;
  imageUrl: ImageSourcePropType;
}

export const RANK_TIER_ICONS: readonly RankTierIconRow[] = [
  { id: 1, name: RANK_TIER_NAMES[0], imageUrl: rankIron },
  { id: 2, name: RANK_TIER_NAMES[1], imageUrl: rankBronze },
  { id: 3, name: RANK_TIER_NAMES[2], imageUrl: rankSilver },
  { id: 4, name: RANK_TIER_NAMES[3], imageUrl: rankGold },
  { id: 5, name: RANK_TIER_NAMES[4], imageUrl: rankPlatinum },
  { id: 6, name: RANK_TIER_NAMES[5], imageUrl: rankDiamond },
];

export const RANK_TIERS: readonly RankTierRow[] = RANK_TIER_ICONS.flatMap((tier, at) =>
  RANK_STEPS.map((number, step) => {
    const id = at * RANK_STEPS.length + step + 1;
    const name = `${tier.name} ${number}`;
    return { id, name, imageUrl: tier.imageUrl, maxValue: rankPointsOf(id), number };
  }),
);
