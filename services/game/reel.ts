import { SHIELD_MINUTES } from '@/config/game/gameConstants';
import { JACKPOT_TEXT } from '@/config/game/gameIds';
import type { Player } from '../state';
import { pick } from './chance';
import { gainExperience } from './growth';

interface Prize {
  name: string;
  give: (player: Player, amount: number, now: number) => void;
}

const prizeOf = (name: string, give: Prize['give']): Prize => ({ name, give });

const dol = prizeOf('Dol', (player, amount) => {
  player.dol += amount;
});
const experience = prizeOf('Experience', (player, amount) => {
  player.exp = gainExperience(player.exp, amount);
});
const spins = prizeOf('Spins', ({ spinItem }, amount) => {
  spinItem.extraSpin += amount;
});
const energy = prizeOf('Energy', (player, amount) => {
  player.energy += amount;
});
const lucky = prizeOf('Lucky items', ({ spinItem }, amount) => {
  spinItem.lucky += amount;
});
const shield = prizeOf('Hours of shield', ({ spinItem }, amount, now) => {
  const from = Math.max(now, spinItem.shieldTime);
  spinItem.shieldTime = from + amount * SHIELD_MINUTES * 60_000;
});

interface Cell {
  /** How often the reel stops here in a thousand spins. */
  chance: number;
  prize?: Prize;
  amount: number;
}

const cell = (chance: number, prize?: Prize, amount = 0): Cell => ({ chance, prize, amount });

/** In the order of the reel's pictures. On average a spin wins less than one new spin. */
export const CELLS: readonly Cell[] = [
  cell(100),
  cell(183, dol, 10),
  cell(50, shield, 1),
  cell(110, dol, 50),
  cell(100),
  cell(50, dol, 100),
  cell(10, lucky, 1),
  cell(120, experience, 5),
  cell(80, spins, 1),
  cell(107, experience, 10),
  cell(40, spins, 2),
  cell(4, energy, 50),
  cell(12, spins, 5),
  cell(1, energy, 100),
  cell(8, dol, 500),
  cell(8, shield, 5),
  cell(1, lucky, 5),
  cell(10, experience, 30),
  cell(4, dol, 1000),
  cell(2, spins, 100),
];
const FIRST_JACKPOT = 15;

/** Holds a cell's number, counted from 1, as many times as its `chance` says. */
const STOPS = CELLS.flatMap(({ chance }, at) => Array<number>(chance).fill(at + 1));

export const stopReel = (random: () => number): number => pick(STOPS, random);

/** Gives the player the cell's prize, once for each spin, and returns the text that names it. */
export function takePrize(player: Player, number: number, times: number, now: number): string {
  const { prize, amount } = CELLS[number - 1] ?? cell(0);
  if (!prize) return 'Nothing this time';
  prize.give(player, amount * times, now);
  return number < FIRST_JACKPOT ? `${prize.name} +${amount * times}` : JACKPOT_TEXT;
}
