import { SERVICE_PATHS } from '@/config/servicePaths';
import { gameLands } from '../land/gameLands';
import type { Service } from '../server/service';
import { activityOperations } from './activityOperations';
import { match } from './fightOperation';
import { itemOperations } from './itemOperations';
import { leaderboardOperations } from './leaderboardOperations';
import { shopOperations } from './shopOperations';
import { spin } from './spinOperation';
import { l2Coin, userOperations } from './userOperations';
import { rewardWalk, walkInfo } from './walkOperations';

export const gameService: Service = {
  at: SERVICE_PATHS.game,
  operations: [
    ...activityOperations,
    ...shopOperations,
    ...itemOperations,
    match,
    spin,
    rewardWalk,
    ...userOperations,
    ...leaderboardOperations,
    gameLands,
  ],
};

export const gameAltService: Service = {
  at: SERVICE_PATHS.gameAlt,
  operations: [walkInfo, l2Coin],
};
