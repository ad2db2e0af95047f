import type { GameAbility, GameItem, GameLooks, GameRank } from '@/api/contract/gameRecords';
import { GENDERS, ITEM_SLOTS, LOOK_STYLES, RANK_COUNT } from '@/config/game/gameIds';
import { rankPointsOf } from '@/rules/gameRules';
import type { Players } from '../state';
import { pick, seeded } from './chance';
import { abilityOf, looksOf, newItem } from './character';

/** A player, real or made up, who can be fought and appears in the leaderboards. */
export interface Contender {
  id: string;
  beauty: GameLooks;
  items: GameItem[];
  ability: GameAbility;
  rank: GameRank;
  dol: number;
  walkCount: number;
}

const MOODS = 'Brave Calm Clever Eager Gentle Happy Jolly Lucky Merry Noble Quick Silent';
const ANIMALS = 'Badger Crane Fox Heron Lynx Marten Otter Owl Robin Wolf';
const NAMES = MOODS.split(' ').flatMap((mood) =>
  ANIMALS.split(' ').map((animal) => `${mood} ${animal}`),
);
/** Mixes the names: 47 and 120 share no factor, so steps of 47 reach each of the 120 names once. */
const NAME_STEP = 47;

const dice = seeded(2026);

/** The first ones are weaker than any beginner. Their names have a blank, so no user can take them. */
const RIVALS: readonly Contender[] = NAMES.map((_, at) => {
  const id = NAMES[(at * NAME_STEP) % NAMES.length] ?? '';
  const progress = at / NAMES.length;
  const style = () => 1 + Math.floor(dice() * LOOK_STYLES);

  const gender = pick(Object.values(GENDERS), dice);
  const items = ITEM_SLOTS.map((slot) =>
    newItem(slot, gender, 1 + Math.floor(progress ** 2 * 80 * (0.8 + dice() / 4))),
  );
  const given = 2 + Math.floor(progress * 60);
  const points = { power: given, agility: given, intelligence: given };
  const level = 1 + Math.floor(progress * RANK_COUNT);
  return {
    id,
    beauty: looksOf(gender, style(), style(), style()),
    items,
    ability: abilityOf({ items, points }),
    rank: { level, points: Math.floor(dice() * rankPointsOf(level)) },
    dol: Math.floor(dice() * 200_000 * (progress + 0.05)),
    walkCount: Math.floor(dice() * 600),
  };
});

/** All made-up players, and all users who have chosen a character. */
export const contenders = (players: Players): Contender[] => [
  ...RIVALS,
  ...Object.entries(players)
    .filter(([, { beauty }]) => beauty.gender)
    .map(([id, player]) => ({
      ...player,
      id,
      ability: abilityOf(player),
      walkCount: player.walk.walkCount,
    })),
];

/** The rank with the part of the next one that the player has reached. */
const standing = ({ level, points }: GameRank) => level + points / rankPointsOf(level);

/**
 * Matchmaking: picks one of the eight rivals who are closest to one rank above the player. So whoever
 * grows stronger wins more often, until the next rank brings stronger rivals.
 */
export function matchingRival(
  all: readonly Contender[],
  rank: GameRank,
  random: () => number,
): Contender {
  const gap = (rival: Contender) => Math.abs(standing(rival.rank) - standing(rank) - 1);
  return pick([...all].sort((a, b) => gap(a) - gap(b)).slice(0, 8), random);
}
