import type { KycActionRecord } from './records';
import { type Done, route } from './route';
import { SESSION } from './session';

const PROVEN = { ...SESSION, otpKey: 'text' } as const;

export const kycRoutes = {
  status: route<KycActionRecord>()('/status', PROVEN),
  upload: route<Done>()('/upload', PROVEN),
};
