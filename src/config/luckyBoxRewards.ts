import type { ImageSourcePropType } from 'react-native';
import kovaIcon from '@/static/images/ads/luckybox/kova-item-icon.png';
import landIcon from '@/static/images/ads/luckybox/land-item-icon.png';
import scoreIcon from '@/static/images/ads/luckybox/score-item-icon.png';
import { LAND_NAME } from './textConstants';
import { INTERVAL_B } from './textsAndInterval';
import { KOVA_SIGN } from './walletAssetKinds';

/**
 * The lucky box is a gift for watching an advertisement. Each reward has a number, which is also its
 * position in the lists of this file.
 */

/** The reward in the store before the first box was opened. */
export const REWARD_AT_START = 0;
export const LUCKY_BOX_WEIGHT_TOTAL = 10_000;
/** The time between two boxes, in ms. */
export const LUCKY_BOX_INTERVAL = 60_000;
export const LUCKY_BOX_NAME = 'Lucky Box';

export const REWARD_KOVA_01 = 0;
export const REWARD_KOVA_02 = 1;
export const REWARD_KOVA_03 = 2;
export const REWARD_KOVA_04 = 3;
export const REWARD_SCORE_1 = 4;
export const REWARD_KOVA_05 = 5;
export const REWARD_KOVA_06 = 6;
export const REWARD_SCORE_5 = 7;
export const REWARD_SCORE_10 = 8;
export const REWARD_KOVA_07 = 9;
export const REWARD_LAND = 10;

export const CHANCE_KOVA_01 = 0.1;
export const CHANCE_KOVA_02 = 0.1;
export const CHANCE_KOVA_03 = 0.15;
export const CHANCE_KOVA_04 = 0.25;
export const CHANCE_SCORE_1 = 0.25;
export const CHANCE_KOVA_05 = 0.05;
export const CHANCE_KOVA_06 = 0.03;
export const CHANCE_SCORE_5 = 0.05;
export const CHANCE_SCORE_10 = 0.01;
export const CHANCE_KOVA_07 = 0.0095;
export const CHANCE_LAND = 0.0005;

interface RewardKind {
  icon: ImageSourcePropType;
  content: 'kova-rewarded-content' | 'score-rewarded-content' | 'land-rewarded-content';
  /** The text that replaces `{n}` in the content. */
  amount?: (unit: number) => string;
  label: (unit: number) => string;
}

const COIN: RewardKind = {
  icon: kovaIcon,
  content: 'kova-rewarded-content',
  amount: (unit) => unit + KOVA_SIGN,
  label: (unit) => unit + KOVA_SIGN,
};
const SCORE: RewardKind = {
  icon: scoreIcon,
  content: 'score-rewarded-content',
  amount: String,
  label: (unit) => `+${unit}`,
};
const LAND: RewardKind = {
  icon: landIcon,
  content: 'land-rewarded-content',
  label: () => LAND_NAME,
};

const rewards: readonly { kind: RewardKind; unit: number; weight: number }[] = [
  { kind: COIN, unit: 0.1, weight: 1000 },
  { kind: COIN, unit: 0.2, weight: 1000 },
  { kind: COIN, unit: 0.5, weight: 1500 },
  { kind: COIN, unit: 1, weight: 2500 },
  { kind: SCORE, unit: 1, weight: 2500 },
  { kind: COIN, unit: 5, weight: 500 },
  { kind: COIN, unit: 10, weight: 300 },
  { kind: SCORE, unit: 5, weight: 500 },
  { kind: SCORE, unit: 10, weight: 100 },
  { kind: COIN, unit: 50, weight: 95 },
  { kind: LAND, unit: 1, weight: 5 },
];

export interface LuckyBoxReward {
  icon: ImageSourcePropType;
  unit: number;
  percentage: string;
}

export const LUCKY_BOX_REWARDS: readonly LuckyBoxReward[] = rewards.map(
  ({ kind, unit, weight }) => ({
    icon: kind.icon,
    unit,
    percentage: `${(weight * 100) / LUCKY_BOX_WEIGHT_TOTAL}%`,
  }),
);

export const LUCKY_BOX_WEIGHTS: readonly number[] = rewards.map(({ weight }) => weight);

export interface LuckyBoxRewardView {
  title: string;
  content: string;
  icon: ImageSourcePropType;
  amount?: string;
  btnText: string;
}

/** The texts of the dialog for each reward. */
export const luckyBoxRewardViews = (
  t: (key: RewardKind['content'] | 'congratulation' | 'get-item') => string,
): LuckyBoxRewardView[] =>
  rewards.map(({ kind, unit }) => ({
    title: t('congratulation'),
    content: t(kind.content),
    icon: kind.icon,
    ...(kind.amount && { amount: kind.amount(unit) }),
    btnText: t('get-item'),
  }));

/** A short text for each reward, the same in every language. */
export const LUCKY_BOX_REWARD_TEXTS: readonly string[] = rewards.map(({ kind, unit }) =>
  kind.label(unit),
);

/** How long an advertisement may take to load, in seconds. */
export const AD_LOAD_TIMEOUT = 30;

// The names under which the networks know the places in the app that show advertisements.
export const AD_PLACE_LUCKY_BOX = 'lucky-box';
export const AD_PLACE_SCORE = 'score';
export const AD_PLACE_AKOVA = 'akova';
export const AD_PLACE_JEWEL = 'jewel';
export const AD_PLACE_GAME = 'game';

/** Users need this many jewels, one for each advertisement, to verify their identity. */
export const KYC_JEWEL_MAX = 5;

/** The wait before an advertisement that failed to load is tried again, in seconds. */
export const AD_RETRY_INTERVAL = 120;
/** The wait between two claimed rewards, in seconds. */
export const AD_REWARD_COOLDOWN = 300;
/** How long the refresh button of the offer wall rests after a press, in seconds. */
export const OFFERWALL_RELOAD_INTERVAL = INTERVAL_B;
export const AD_RETRY_MAX = 5;
/** How often a disabled button checks whether it can be pressed again, in ms. */
export const AD_WATCH_DELAY = 3000;
