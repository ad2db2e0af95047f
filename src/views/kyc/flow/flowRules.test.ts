import type { KycActionRecord } from '@/api/contract/records';
import { KYC_STEPS, stepBefore } from './kycSteps';
import { startingStep } from './startingStep';

const start: KycActionRecord = { success: true, allowed: true, canStart: true, reason: null };
const withoutReason = { ...start, reason: undefined };

test.each<[string, KycActionRecord, number | string]>([
  ['a first application begins with the terms', start, KYC_STEPS.terms],
  ['a refused one is explained', { ...start, reason: 3 }, KYC_STEPS.refused],
  ['a reason without a number is a refusal too', { ...start, reason: 0 }, KYC_STEPS.refused],
  ['and so is a missing one', withoutReason, KYC_STEPS.refused],
  ['the address has to be known', { ...start, canStart: false }, 'Please_update_mail'],
  ['a denial counts before all else', { ...start, allowed: false, deniedMessage: 'Wait' }, 'Wait'],
  ['a failure ends the flow', { ...start, success: false, message: 'Down' }, 'Down'],
  ['also one that says nothing', { success: false, message: '' }, 'Undefined_Errors'],
  ['and so does a denial', { success: true, allowed: false }, 'Undefined_Errors'],
])('%s', (_, record, decision) => {
  expect(startingStep(record)).toBe(decision);
});

test('back leads through the photos to the terms, or to the refusal', () => {
  const wayBack = (step: number | undefined, wasRefused: boolean): number[] =>
    step === undefined ? [] : [step, ...wayBack(stepBefore(step, wasRefused), wasRefused)];
  expect(wayBack(10, false)).toEqual([10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0]);
  expect(wayBack(17, true)).toEqual([17, 16, 15, 14, 13, 12, 11, 7, 6, 5, 4, 3, 2, 1, 20]);
  expect(wayBack(KYC_STEPS.identityNumber, false)).toHaveLength(1);
});
