import { gameReducer } from './gameReducer';

/** Whether an advertisement is to be had for energy, and for spins. */
export interface AdsVelmoState {
  adsEnergy: boolean;
  adsSpin: boolean;
}

export const adsVelmo = gameReducer<AdsVelmoState>(
  { adsEnergy: false, adsSpin: false },
  {
    ADS_ENERGY: (state, { data }) => ({ ...state, adsEnergy: data }),
    ADS_SPIN: (state, { data }) => ({ ...state, adsSpin: data }),
  },
);
