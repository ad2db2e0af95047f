/*
 * Turns a random number into a cell of the reel and that cell's prize into a change of the
 * player's record. `stopReel` gives a cell number, which `takePrize` uses to find the cell and its
 * entry in `PRIZES`. The record is changed in place.
 */
import { SHIELD_MINUTES } from '@/config/game/gameConstants';
import { JACKPOT_TEXT } from '@/config/game/gameIds';
import { REEL_CELLS, type ReelCell } from '@/config/game/reelCells';
import type { Player } from '../state';
import { pick } from './chance';
import { gainExperience } from './growth';

interface Prize {
  name: string;
  give: (player: Player, amount: number, now: number) => void;
}

/**
 * Keyed by the prizes that cells can have, so a new kind of prize doesn't compile until it has an
 * entry here.
 */
const PRIZES: Readonly<Record<NonNullable<ReelCell['prize']>, Prize>> = {
  dol: {
    name: 'Dol',
    give(player, amount) {
      player.dol += amount;
    },
  },
  experience: {
    name: 'Experience',
    give(player, amount) {
      player.exp = gainExperience(player.exp, amount);
    },
  },
  spins: {
    name: 'Spins',
    give({ spinItem }, amount) {
      spinItem.extraSpin += amount;
    },
  },
  energy: {
    name: 'Energy',
    give(player, amount) {
      player.energy += amount;
    },
  },
  lucky: {
    name: 'Lucky charms',
    give({ spinItem }, amount) {
      spinItem.lucky += amount;
    },
  },
  shield: {
    name: 'Hours of shield',
    give({ spinItem }, amount, now) {
      // A running shield is made longer from its end, but one that ended earlier counts from now.
      const from = Math.max(now, spinItem.shieldTime);
      spinItem.shieldTime = from + amount * SHIELD_MINUTES * 60_000;
    },
  },
};

/** Holds a cell's number, counted from 1, as many times as its `chance` says. */
const STOPS = REEL_CELLS.flatMap(({ chance }, at) => Array<number>(chance).fill(at + 1));

export const stopReel = (random: () => number): number => pick(STOPS, random);

/** Gives the player the cell's prize, once for each spin, and returns the text that names it. */
export function takePrize(player: Player, number: number, times: number, now: number): string {
  // Cell numbers start at 1, array indexes at 0. A number without a cell gives nothing.
  const { prize, amount = 0, isJackpot }: Partial<ReelCell> = REEL_CELLS[number - 1] ?? {};
  if (!prize) return 'Nothing this time';
  const { name, give } = PRIZES[prize];
  give(player, amount * times, now);
  return isJackpot ? JACKPOT_TEXT : `${name} +${amount * times}`;
}
