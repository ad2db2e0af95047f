/** What a gift can hold, and how likely that is. */
interface GiftTier {
  /** The coin. */
  gift: string;
  /** The amount of it. */
  unit: number;
  percentage: number;
  /** Names the gift in the reports of the advertising network. */
  irrvName: string;
}

export const GIFT_COIN = 'Zibu';

/** The time between two rewarded advertisements. */
export const AD_WAIT_MS = 60_000;

const tier = (unit: number, percentage: number): GiftTier => ({
  gift: GIFT_COIN,
  unit,
  percentage,
  irrvName: `${unit} ${GIFT_COIN}`,
});

/** The chances add up to 100. */
export const GIFT_TIERS: readonly GiftTier[] = [
  tier(0.3, 34),
  tier(0.5, 30),
  tier(1, 20),
  tier(3, 10),
  tier(5, 3),
  tier(10, 2),
  tier(15, 1),
];

/** The smallest and the largest gift. */
export const GIFT_TIER_NAMES = [{ irrvName: '0.3 Zibu' }, { irrvName: '15 Zibu' }] as const;

/** The words before and after the amount of a gift that the user has won. */
export const GIFT_WON_BEFORE = 'You have won';
export const GIFT_WON_AFTER = 'Zibu!';
