import { ITEM_SLOTS } from '@/config/game/gameIds';
import { DAY_MS } from '@/helpers/dates';
import { looksOf, newCharacter, newItem } from '../game/character';
import { newPlayer, type Players } from '../game/players';

/** Level and condition of what alice wears, in the order of the slots. */
const ALICES_ITEMS = [
  [24, 5],
  [17, 3],
  [31, 4],
  [9, 0],
  [42, 5],
] as const;

/** Alice has played for long, bruno has just begun, and carol has yet to choose a character. */
export function demoPlayers(now: number): Players {
  const alice = {
    ...newPlayer(now),
    ...newCharacter(2),
    beauty: { ...looksOf(2, 2, 4, 3), gender: 2 },
    items: ITEM_SLOTS.map((slot, at) => {
      const [level, fightValue] = ALICES_ITEMS[at] ?? [1, 5];
      return { ...newItem(slot, 2, level), fightValue };
    }),
    points: { power: 21, agility: 17, intelligence: 14 },
    dol: 48_250,
    energy: 92,
    spin: 18,
    spinItem: { extraSpin: 25, shieldTime: now + 2_400_000, lucky: 7 },
    exp: { level: 11, points: 1480, free: 3 },
    rank: { level: 8, points: 2150 },
    buildings: [103, 102, 101, 100],
    walk: { walkCount: 312, lastRewardTime: now - DAY_MS, dailyRewardCount: 0 },
  };
  const bruno = { ...newPlayer(now), ...newCharacter(1) };
  return { alice, bruno };
}
