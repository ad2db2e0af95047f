/*
 * Builds the game state of the demo players. Each starts from newPlayer, whose values are then
 * overridden: alice gets a long game written out by hand, the others just a new character. Carol
 * has no entry at all. Times are relative to the given now, so alice's shield still has 40 minutes
 * to run whenever the services start.
 */
import type { GameHistoryRecord } from '@/api/contract/gameRecords';
import { GENDERS, HISTORY_CURRENCY_KIND, ITEM_SLOTS } from '@/config/game/gameIds';
import { DAY_MS } from '@/rules/dates';
import { fightReward } from '@/rules/gameRules';
import { looksOf, newCharacter, newItem } from '../game/character';
import { newPlayer } from '../game/players';
import type { Player, Players } from '../state';

/** The level and condition of alice's items, in the order of `ITEM_SLOTS`. */
const ITEMS = [
  [24, 5],
  [17, 3],
  [31, 4],
  [9, 0],
  [42, 5],
] as const;

const { girl, boy } = GENDERS;

/** Has played for long, so that every screen of the game has something to show. */
function alice(now: number): Player {
  // Levels and conditions are matched to slots by position alone, so both lists must keep the same
  // order. A slot beyond the end of ITEMS gets level 1 and condition 5.
  const items = ITEM_SLOTS.map((slot, at) => {
    const [level, fightValue] = ITEMS[at] ?? [1, 5];
    return { ...newItem(slot, girl, level), fightValue };
  });
  // Makes a history entry for an amount of currency. Entries about an item are written out below,
  // because their reward also carries an item ID.
  const reward = (detail: string, amount: number, change = 0): GameHistoryRecord => ({
    kind: HISTORY_CURRENCY_KIND,
    detail,
    reward: { amount },
    change,
  });
  // The history refers to these two by ID, so ITEM_SLOTS has to begin with the shirt and the pant.
  // Its text also repeats the shirt's level, 24, which must change together with the first row of
  // ITEMS.
  const [shirt, pant] = items;
  return {
    ...newPlayer(now),
    beauty: { ...looksOf(girl, 2, 4, 3), gender: girl },
    items,
    points: { power: 21, agility: 17, intelligence: 14 },
    dol: 48_250,
    energy: 92,
    spin: 18,
    spinItem: { extraSpin: 25, shieldTime: now + 2_400_000, lucky: 7 },
    exp: { level: 11, points: 1480, free: 3 },
    rank: { level: 8, points: 2150 },
    buildings: [103, 102, 101, 100],
    walk: { walkCount: 312, lastRewardTime: now - DAY_MS, dailyRewardCount: 0 },
    history: [
      reward('Won against Happy Fox', fightReward(8), 10),
      {
        kind: 'Upgrade',
        detail: 'shirt at level 24',
        reward: { itemId: shirt?.id, amount: 12_167 },
        change: 1,
      },
      reward('Activity finished', 30),
      {
        kind: 'Fight',
        detail: 'Lost to Jolly Heron',
        reward: { itemId: pant?.id, amount: 0 },
        change: -10,
      },
      reward('500 steps', 500),
    ],
  };
}

/** Carol has yet to choose a character. */
export const demoPlayers = (now: number): Players => ({
  alice: alice(now),
  bruno: { ...newPlayer(now), ...newCharacter(boy) },
  julia: { ...newPlayer(now), ...newCharacter(girl) },
  kevin: { ...newPlayer(now), ...newCharacter(boy) },
  chidi: { ...newPlayer(now), ...newCharacter(boy) },
});
