import { SERVICE_PATHS } from '@/config/servicePaths';
import type { Service } from '../frame/service';
import { altOperations, userOperations } from './userOperations';

export const gameService: Service = {
  at: SERVICE_PATHS.game,
  operations: [...userOperations],
};

export const gameAltService: Service = {
  at: SERVICE_PATHS.gameAlt,
  operations: altOperations,
};
