import { DAY_MS } from '@/rules/dates';
import type { OutsideAddresses } from '../state';
import { openAddress } from '../tokenizing/addresses';

/** Alice can tokenize from the start. The others first register an address. */
export const demoAddresses = (now: number): OutsideAddresses => ({
  alice: openAddress('0x3f1c8e5b2a7d4960c1e8f7a2b5d3096e4c8a1b7f', now - 40 * DAY_MS),
});
