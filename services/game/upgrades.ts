import { UPGRADE_ODDS_STEP } from '@/config/game/gameConstants';
import {
  UPGRADE_RESULT_FAIL,
  UPGRADE_RESULT_FAIL_DOWN,
  UPGRADE_RESULT_SUCCESS,
  type UpgradeResult,
} from '@/config/game/gameIds';

/** The odds sink with each level of the item, but never below this. */
const MIN_ODDS = 0.4;
/** The share of failed upgrades that also cost a level, unless a lucky charm keeps it. */
const FALLS = 0.25;

/** How likely an upgrade from this level is to succeed, and to cost a level. */
export function upgradeOdds(level: number): { rise: number; fall: number } {
  const rise = Math.max(MIN_ODDS, 1 - UPGRADE_ODDS_STEP * level);
  return { rise, fall: level > 1 ? (1 - rise) * FALLS : 0 };
}

/** How an upgrade from this level ends, and the item's level afterwards. */
export function upgradeOutcome(
  level: number,
  random: () => number,
): { result: UpgradeResult; level: number } {
  const { rise, fall } = upgradeOdds(level);
  const drawn = random();
  if (drawn < rise) return { result: UPGRADE_RESULT_SUCCESS, level: level + 1 };
  if (drawn < rise + fall) return { result: UPGRADE_RESULT_FAIL_DOWN, level: level - 1 };
  return { result: UPGRADE_RESULT_FAIL, level };
}
