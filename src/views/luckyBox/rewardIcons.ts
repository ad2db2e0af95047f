/*
 * Finds the bundled picture for the icon name of a reward.
 */
import type { ImageSourcePropType } from 'react-native';
import type { LuckyBoxReward } from '@/config/luckyBoxRewards';
import kova from '@/static/images/ads/luckybox/kova-item-icon.png';
import land from '@/static/images/ads/luckybox/land-item-icon.png';
import score from '@/static/images/ads/luckybox/score-item-icon.png';

/**
 * The Record type demands a picture for each icon name, so a new name won't compile without one.
 */
export const rewardIcons: Readonly<Record<LuckyBoxReward['icon'], ImageSourcePropType>> = {
  'kova-item-icon': kova,
  'score-item-icon': score,
  'land-item-icon': land,
};
