import type { ParseKeys } from 'i18next';

/** The texts of the reasons why photos are refused. The service names a reason by its place, from 1. */
export const KYC_REFUSAL_REASONS = [
  'reason1',
  'reason2',
  'reason3',
  'reason4',
  'reason5',
  'reason6',
  'reason7',
  'reason8',
  'reason9',
  'reason10',
  'reason11',
  'reason12',
  'reason13',
  'reason14',
] as const satisfies ParseKeys[];
