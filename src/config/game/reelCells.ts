export interface ReelCell {
  /** The name of its picture in the game's `spinRewards`. */
  picture: string;
  /** What the service gives. Without a prize, the cell wins nothing. */
  prize?: 'dol' | 'experience' | 'spins' | 'energy' | 'lucky' | 'shield';
  amount?: number;
  isJackpot?: true;
  /** How often the reel stops here in a thousand spins. */
  chance: number;
}

/** The cells of the reel in their order. On average a spin wins less than one new spin. */
export const REEL_CELLS = [
  { picture: 'none', chance: 100 },
  { picture: 'dol10', prize: 'dol', amount: 10, chance: 183 },
  { picture: 'shield', prize: 'shield', amount: 1, chance: 50 },
  { picture: 'dol50', prize: 'dol', amount: 50, chance: 110 },
  { picture: 'none', chance: 100 },
  { picture: 'dol100', prize: 'dol', amount: 100, chance: 50 },
  { picture: 'lucky', prize: 'lucky', amount: 1, chance: 10 },
  { picture: 'exp5', prize: 'experience', amount: 5, chance: 120 },
  { picture: 'spin1', prize: 'spins', amount: 1, chance: 80 },
  { picture: 'exp10', prize: 'experience', amount: 10, chance: 107 },
  { picture: 'spin2', prize: 'spins', amount: 2, chance: 40 },
  { picture: 'energy50', prize: 'energy', amount: 50, chance: 4 },
  { picture: 'spin5', prize: 'spins', amount: 5, chance: 12 },
  { picture: 'energy100', prize: 'energy', amount: 100, chance: 1 },
  { picture: 'jackpotDol500', prize: 'dol', amount: 500, isJackpot: true, chance: 8 },
  { picture: 'jackpotHours5', prize: 'shield', amount: 5, isJackpot: true, chance: 8 },
  { picture: 'jackpotLucky5', prize: 'lucky', amount: 5, isJackpot: true, chance: 1 },
  { picture: 'jackpotExp30', prize: 'experience', amount: 30, isJackpot: true, chance: 10 },
  { picture: 'jackpotDol1000', prize: 'dol', amount: 1000, isJackpot: true, chance: 4 },
  { picture: 'jackpotSpin100', prize: 'spins', amount: 100, isJackpot: true, chance: 2 },
] as const satisfies readonly ReelCell[];
