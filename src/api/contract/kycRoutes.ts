import type { KycActionRecord } from './records';
import { type Done, route } from './route';
import { SESSION } from './session';

const PROVEN = { ...SESSION, otpKey: 'text' } as const;

/** The service asks for one of so many poses; their ids count from 1. */
export const POSES = 33;

export const kycRoutes = {
  status: route<KycActionRecord>()('/status', PROVEN),
  /** A one-sided document has no back. */
  upload: route<Done>()('/photos', {
    ...PROVEN,
    action: 'file',
    selfie: 'file',
    front: 'file',
    back: 'file?',
  }),
  /** Users from Nigeria give their identity number and phone number first, or choose the passport. */
  identityNumber: route<Done>()('/identity-number', {
    ...PROVEN,
    specialKey: 'text?',
    phone: 'numberOrNull?',
    isPassport: 'flag',
  }),
  /** Takes back photos that haven't been checked yet. */
  withdraw: route<Done>()('/withdraw', SESSION),
};
