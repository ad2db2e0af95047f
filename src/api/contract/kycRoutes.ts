import type { KycActionRecord } from './records';
import { type BodyOf, type Done, route } from './route';
import { SESSION } from './session';

const PROVEN = { ...SESSION, otpKey: 'text' } as const;

export const kycRoutes = {
  status: route<KycActionRecord>()('/status', PROVEN),
  /** The photos as Base64 texts; a one-sided document has no back. */
  upload: route<Done>()('/upload', {
    ...PROVEN,
    action: 'text',
    selfie: 'text',
    front: 'text',
    back: 'text?',
  }),
};

export type KycUploadRequest = BodyOf<typeof kycRoutes.upload>;
