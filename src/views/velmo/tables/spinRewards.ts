import type { ImageSourcePropType } from 'react-native';
import { REEL_CELLS } from '@/config/game/reelCells';
import spin1 from '@/views/velmo/static/spin/1spin.png';
import spin2 from '@/views/velmo/static/spin/2spin.png';
import exp5 from '@/views/velmo/static/spin/5exp.png';
import spin5 from '@/views/velmo/static/spin/5spin.png';
import dol10 from '@/views/velmo/static/spin/10dol.png';
import exp10 from '@/views/velmo/static/spin/10exp.png';
import dol50 from '@/views/velmo/static/spin/50dol.png';
import energy50 from '@/views/velmo/static/spin/50energy.png';
import dol100 from '@/views/velmo/static/spin/100dol.png';
import energy100 from '@/views/velmo/static/spin/100energy.png';
import jackpotHours5 from '@/views/velmo/static/spin/jackpot_5hours.png';
import jackpotLucky5 from '@/views/velmo/static/spin/jackpot_5lucky.png';
import jackpotSpin100 from '@/views/velmo/static/spin/jackpot_100spin.png';
import jackpotDol500 from '@/views/velmo/static/spin/jackpot_500dol.png';
import jackpotDol1000 from '@/views/velmo/static/spin/jackpot_1000dol.png';
import jackpotExp30 from '@/views/velmo/static/spin/jacpot_30exp.png';
import lucky from '@/views/velmo/static/spin/lucky.png';
import none from '@/views/velmo/static/spin/none.png';
import shield from '@/views/velmo/static/spin/shield.png';

const PICTURES: Readonly<Record<(typeof REEL_CELLS)[number]['picture'], ImageSourcePropType>> = {
  none,
  dol10,
  shield,
  dol50,
  dol100,
  lucky,
  exp5,
  spin1,
  exp10,
  spin2,
  energy50,
  spin5,
  energy100,
  jackpotDol500,
  jackpotHours5,
  jackpotLucky5,
  jackpotExp30,
  jackpotDol1000,
  jackpotSpin100,
};

interface SpinRewardRow {
  number: number;
  imageUrl: ImageSourcePropType;
}

/** The rewards in the order of the reel. */
export const SPIN_REWARDS: readonly SpinRewardRow[] = REEL_CELLS.map(({ picture }, at) => ({
  number: at + 1,
  imageUrl: PICTURES[picture],
}));
