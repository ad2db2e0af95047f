import { INTERVAL_B } from './textsAndInterval';
import { KOVA_SIGN } from './walletAssetKinds';

/**
 * The lucky box is a gift for watching an advertisement. Each reward has a number, which is also its
 * position in the lists of this file.
 */

/** The reward in the store before the first box was opened. */
export const REWARD_AT_START = 0;
/** The time between two boxes, in ms. */
export const LUCKY_BOX_INTERVAL = 60_000;
export const LUCKY_BOX_NAME = 'Lucky Box';

interface RewardKind {
  /** The name of its picture. */
  icon: 'kova-item-icon' | 'score-item-icon' | 'land-item-icon';
  content: 'kova-rewarded-content' | 'score-rewarded-content' | 'land-rewarded-content';
  /** The text that replaces `{n}` in the content. */
  amount?: (unit: number) => string;
}

const COIN: RewardKind = {
  icon: 'kova-item-icon',
  content: 'kova-rewarded-content',
  amount: (unit) => unit + KOVA_SIGN,
};
const SCORE: RewardKind = {
  icon: 'score-item-icon',
  content: 'score-rewarded-content',
  amount: String,
};
const LAND: RewardKind = { icon: 'land-item-icon', content: 'land-rewarded-content' };

const rewards: readonly { kind: RewardKind; unit: number; percentage: string }[] = [
  { kind: COIN, unit: 0.1, percentage: '10%' },
  { kind: COIN, unit: 0.2, percentage: '10%' },
  { kind: COIN, unit: 0.5, percentage: '15%' },
  { kind: COIN, unit: 1, percentage: '25%' },
  { kind: SCORE, unit: 1, percentage: '25%' },
  { kind: COIN, unit: 5, percentage: '5%' },
  { kind: COIN, unit: 10, percentage: '3%' },
  { kind: SCORE, unit: 5, percentage: '5%' },
  { kind: SCORE, unit: 10, percentage: '1%' },
  { kind: COIN, unit: 50, percentage: '0.95%' },
  { kind: LAND, unit: 1, percentage: '0.05%' },
];

export interface LuckyBoxReward {
  icon: RewardKind['icon'];
  unit: number;
  /** How likely it is. */
  percentage: string;
}

export const LUCKY_BOX_REWARDS: readonly LuckyBoxReward[] = rewards.map(
  ({ kind, unit, percentage }) => ({ icon: kind.icon, unit, percentage }),
);

export interface LuckyBoxRewardView {
  title: string;
  content: string;
  icon: RewardKind['icon'];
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

/** Users need this many jewels, one for each advertisement, to verify their identity. */
export const KYC_JEWEL_MAX = 5;

/** The cooldown after a claimed reward, in seconds. */
export const AD_REWARD_COOLDOWN = 300;
/** The cooldown of the offer wall's refresh button, in seconds. */
export const OFFERWALL_RELOAD_INTERVAL = INTERVAL_B;
/** How often a disabled button checks whether it can be pressed again, in ms. */
export const AD_WATCH_DELAY = 3000;
