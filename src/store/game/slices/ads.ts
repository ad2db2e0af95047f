import { createGameReducer } from '../createGameReducer';

/** Whether the user can watch an advertisement for energy, and one for spins. */
export interface AdsVelmoState {
  adsEnergy: boolean;
  adsSpin: boolean;
}

export const adsVelmo = createGameReducer<AdsVelmoState>(
  { adsEnergy: false, adsSpin: false },
  {
    ADS_ENERGY: (state, { data }) => ({ ...state, adsEnergy: data }),
    ADS_SPIN: (state, { data }) => ({ ...state, adsSpin: data }),
  },
);
