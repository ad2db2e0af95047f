import { type Answered, orderRoute, route } from './route';
import { SESSION } from './session';

/** The code of a refused claim whose message is meant for the user. */
export const CODE_FOR_THE_USER = 40000;

/** The reward for watching advertisements. Below `MAIN_API_URL`. */
export const adRewardRoutes = {
  /** How many watched advertisements can still be used for a reward. */
  count: route<Answered<{ count: number }>>()('/ad-reward/count', SESSION),
  /** `reward` is in aKova, and `count` is what is left. */
  claim: orderRoute<Answered<{ count: number; reward: number }>>()('/ad-reward/claim', {
    ...SESSION,
    usedAdCount: 'number',
  }),
};
