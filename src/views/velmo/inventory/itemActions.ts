/*
 * Decides whether an item can be upgraded or repaired, and words the prices, from the same limits
 * and price functions, so that buttons and texts agree.
 */
import type { GameItem } from '@/api/contract/gameRecords';
import { REPAIR_PRICE_FACTOR, TOP_ITEM_LEVEL } from '@/config/game/gameConstants';
import { repairPrice, upgradePrice } from '@/rules/gameRules';
import { priceText } from '@/views/velmo/components/priceText';

type Condition = Pick<GameItem, 'level' | 'fightValue'>;

/**
 * The limits are inclusive for money and exclusive for the level: exactly the price is enough, but
 * an item at the top level goes no further.
 */
export const canUpgrade = ({ level, fightValue }: Condition, dol: number): boolean =>
  fightValue > 0 && level < TOP_ITEM_LEVEL && dol >= upgradePrice(level);

export const canRepair = ({ level, fightValue }: Condition, zibu: number): boolean =>
  fightValue < REPAIR_PRICE_FACTOR && zibu >= repairPrice(fightValue, level);

/** What upgrade and repair cost, with what the player lacks for them, or why there is no upgrade. */
export function itemPrices({ level, fightValue }: Condition, dol: number, zibu: number): string[] {
  const prices: string[] = [];
  if (fightValue === 0) prices.push('Worn out: repair it, or wait for the next day');
  else if (level < TOP_ITEM_LEVEL) {
    prices.push(priceText('Upgrade', upgradePrice(level), dol, 'Dol'));
  }
  // Separate from the upgrade branch, so a worn-out item gets both its notice and the repair
  // price.
  if (fightValue < REPAIR_PRICE_FACTOR) {
    prices.push(priceText('Repair', repairPrice(fightValue, level), zibu, 'Zibu'));
  }
  return prices;
}
