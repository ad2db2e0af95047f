/*
 * Holds together constants that repeat one another in parallel lists and under separate names,
 * where a change in one place could silently miss the others. The shared module is imported as a
 * namespace so that its exports can be searched by name prefix at run time. Land colours and
 * numbers come from their own files, because the shared module doesn't export them.
 */
import * as constants from './appConstants';
import { DEFAULT_MINE_MARKER_COLOR, MINE_MARKER_COLORS } from './landColors';
import { landDayCounter, VIEW_FILTER_DEFAULT, VIEW_FILTER_MAX } from './landNumbers';

const {
  LUCKY_BOX_REWARDS,
  LUCKY_BOX_WEIGHTS,
  LUCKY_BOX_WEIGHT_TOTAL,
  VALIDATOR_PHONE,
  WALLET_ASSET_KINDS,
  WALLET_HISTORY_SCHEMAS,
  WALLET_SYNC_KEYS,
} = constants;

it('has each asset kind at its own number in every list', () => {
  expect(WALLET_ASSET_KINDS.map(({ id }) => id)).toEqual([...WALLET_ASSET_KINDS.keys()]);
  // Both lists must stop just before `LAND_INDEX`, so the kind with that number has no entry in
  // either.
  expect(WALLET_SYNC_KEYS).toHaveLength(constants.LAND_INDEX);
  expect(WALLET_HISTORY_SCHEMAS).toHaveLength(constants.LAND_INDEX);
  expect(WALLET_SYNC_KEYS[constants.DORVIK_INDEX]).toBe(constants.DORVIK_SYNC_KEY);
  expect(WALLET_SYNC_KEYS[constants.CKOVA_INDEX]).toBe(constants.CKOVA_SYNC_KEY);
  expect(new Set(WALLET_SYNC_KEYS).size).toBe(WALLET_SYNC_KEYS.length);
});

it('tells the same chance of a lucky-box reward everywhere', () => {
  const chances = Object.entries(constants).filter(([name]) => name.startsWith('CHANCE_'));
  const ids = new Map(Object.entries(constants).filter(([name]) => name.startsWith('REWARD_')));
  // Without this, a filter that finds nothing would let the loop pass unrun.
  expect(chances).toHaveLength(LUCKY_BOX_REWARDS.length);
  for (const [name, chance] of chances) {
    // `CHANCE_KOVA_07` leads to `REWARD_KOVA_07`, which is 9. A missing partner gives NaN, and
    // both lookups fail.
    const id = Number(ids.get(name.replace('CHANCE', 'REWARD')));
    // For example, 0.0095 becomes 95, which must read as `0.95%`.
    const weight = Number(chance) * LUCKY_BOX_WEIGHT_TOTAL;
    expect([name, LUCKY_BOX_WEIGHTS[id]]).toEqual([name, weight]);
    expect([name, LUCKY_BOX_REWARDS[id]?.percentage]).toEqual([name, `${weight / 100}%`]);
  }
});

it('shows each reward with its amount and chance, in the chosen language', () => {
  const views = constants.luckyBoxRewardViews((key) => `<${key}>`);
  const lines = views.map(({ content, amount }, id) => [
    content,
    amount,
    LUCKY_BOX_REWARDS[id]?.percentage,
  ]);
  expect(lines).toEqual([
    ['<kova-rewarded-content>', '0.1ϟ', '10%'],
    ['<kova-rewarded-content>', '0.2ϟ', '10%'],
    ['<kova-rewarded-content>', '0.5ϟ', '15%'],
    ['<kova-rewarded-content>', '1ϟ', '25%'],
    ['<score-rewarded-content>', '1', '25%'],
    ['<kova-rewarded-content>', '5ϟ', '5%'],
    ['<kova-rewarded-content>', '10ϟ', '3%'],
    ['<score-rewarded-content>', '5', '5%'],
    ['<score-rewarded-content>', '10', '1%'],
    ['<kova-rewarded-content>', '50ϟ', '0.95%'],
    ['<land-rewarded-content>', undefined, '0.05%'],
  ]);
});

// `841234567` passes without a prefix: 84 starts the number itself and seven digits follow.
// Prefixes don't stack, and a plus needs 84 after it.
it.each([
  ['0911234567', true],
  ['+84911234567', true],
  ['841234567', true],
  ['01621234567', true],
  ['01611234567', false],
  ['+0911234567', false],
  ['840911234567', false],
  ['091 123 4567', false],
  ['09112345678', false],
])('knows whether %s is a Vietnamese mobile number', (number, expected) => {
  expect(VALIDATOR_PHONE.test(number)).toBe(expected);
});

it('raises the price of land by one at each UTC midnight, from 2000 on', () => {
  // Months count from 0, so this is 1 June.
  const start = Date.UTC(2021, 5, 1);
  expect([-1, 0, 86_399_999, 86_400_000].map((ms) => landDayCounter(start + ms))).toEqual([
    2000, 2000, 2000, 2001,
  ]);
});

it('offers the defaults of the land map among its choices', () => {
  expect(MINE_MARKER_COLORS).toContain(DEFAULT_MINE_MARKER_COLOR);
  // A set, so that a theme colour equal to a listed one fails.
  expect(new Set(MINE_MARKER_COLORS).size).toBe(21);
  expect(VIEW_FILTER_DEFAULT).toBeLessThanOrEqual(VIEW_FILTER_MAX);
});
