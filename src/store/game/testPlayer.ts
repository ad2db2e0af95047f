import type { GameItem, GameUser } from '@/api/contract/gameRecords';

/** For tests: a user who has begun to play, and wears a hat. */

export const hat = {
  id: 400,
  class: 'items',
  type: 'hat',
  level: 1,
  fightValue: 5,
  hide: false,
} satisfies GameItem;

export const player: GameUser = {
  id: 'ann',
  gameToken: 'game',
  dol: 100,
  zibu: 10,
  energy: 20,
  spin: 3,
  spinItem: { extraSpin: 1, shieldTime: 5, lucky: 2 },
  exp: { level: 1, points: 0, free: 0 },
  rank: { level: 1, points: 0 },
  beauty: { face: 100, hair: 200, skin: 300, gender: 1 },
  ability: {
    power: 1,
    powerBonus: 0,
    agility: 1,
    agilityBonus: 0,
    intelligence: 1,
    intelligenceBonus: 0,
  },
  items: [hat],
  buildings: [100],
  activity: { id: 100, startTime: 0, active: false, limit: 3 },
  option: { gameSound: true },
  nextRefill: 0,
  nextDay: 0,
  activeWallet: false,
};
