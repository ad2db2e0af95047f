/*
 * Checks which texts pass as an address and how the checksum sets the capitals.
 */
import { isOutsideAddress, withChecksum } from './walletAddress';

const LOWER = '0x5aaeb6053f3e94c9b9a09f33669435e7ef1beaed';
const MIXED = '0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAed';

// The two rows after `MIXED` differ from it in the case of one letter, which breaks the checksum.
// The one-case rows pass without one.
test.each([
  [LOWER, true],
  [`0x${LOWER.slice(2).toUpperCase()}`, true],
  [MIXED, true],
  ['0x5aAeb6053F3E94C9b9A09f33669435E7Ef1BeAeD', false],
  ['0x5aAeb6053F3E94C9b9A09f33669435E7Ef1Beaed', false],
  [LOWER.slice(2), false],
  [LOWER.slice(0, -1), false],
  [`${LOWER}0`, false],
  [LOWER.replace('5', 'g'), false],
  [`${LOWER}\n`, false],
  ['', false],
])('%j is an address of an outside wallet: %p', (text, is) => {
  expect(isOutsideAddress(text)).toBe(is);
});

it('writes an address with its checksum', () => {
  expect(withChecksum(LOWER)).toBe(MIXED);
});
