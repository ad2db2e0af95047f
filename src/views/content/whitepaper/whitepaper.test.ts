import { FIRST_HALF_LIFE } from '@/config/generalConstants';
import { TILE_MAX_UNITS } from '@/config/landNumbers';
import { coinFromInvited, computeKovaCoin } from '@/rules/accrual';
import { classForScore, FIRST_KEPT_HUNDRED } from '@/rules/attendanceScore';
import { HOUR_MS } from '@/rules/dates';
import { exchangeFee, TOKENIZING_FEES, transferFee } from '@/rules/fees';
import { TOKENIZING_BOUNDS } from '@/rules/tokenizing';
import { getMaxInfo } from '@/rules/transferLimits';
import { pictureSize } from './pictures';
import { en } from './texts/en';
import { ko } from './texts/ko';
import { vi } from './texts/vi';
import type { ChapterElement } from './whitepaperText';

/**
 * P is a paragraph and P2 one of two runs. E is emphasised, E2 doubly so. An item is N with its number,
 * the team is T with the number of its faces, and a picture has its name.
 */
function kindOf(element: ChapterElement): string {
  if (typeof element === 'string') return 'P';
  if ('heading' in element) return 'E';
  if ('takeaway' in element) return 'E2';
  if ('number' in element) return `N${element.number}`;
  if ('picture' in element) return element.picture;
  if ('team' in element) return `T${new Set(element.team.map(({ portrait }) => portrait)).size}`;
  return 'P2';
}

const ENGLISH_PLAN = [
  'P P2 P P',
  'P P P P N1 N2 N3 P P P P N1 N2 N3 P E2 P',
  'E P E P E P P E2 P E2 P',
  'P P P',
  'E P P E P E P P E P day P cycle P P P P E N1 N2 N3 N4 N5',
  'P N1 N2 N3 N4 N5 P P P P P',
  'N1 P N2 P P',
  'P P N1 N2 N3 P',
  'P time P P E2',
  'P total P P P',
  'P oneAccount P N1 N2 N3 P P',
  'P uses N1 N2 N3 N4 N5 P',
  'P E P E P E P E P',
  'P footsteps P P',
  'P P N1 N2 N3 P',
  'P P P E2',
  'P N1 N2 N3 N4 N5 P',
  'P N1 N2 N3 P P P',
  'P T23 P',
  'P timeline N1 N2 N3 N4',
  'P N1 N2 N3 N4 N5 P',
  'P P E2',
];

/** The other two texts share a plan of their own, which differs in three chapters. */
const OTHER_PLAN = ENGLISH_PLAN.with(1, 'P P P P N1 N2 N3 P P P N1 N2 N3 N4 P E2 P')
  .with(4, 'E P P E P E P P E day P cycle P P P P E N1 N2 N3 N4 N5')
  .with(5, 'P N1 N2 N3 N4 N5 P P P P');

const TEXTS = [
  ['English', en, ENGLISH_PLAN],
  ['Korean', ko, OTHER_PLAN],
  ['Vietnamese', vi, OTHER_PLAN],
] as const;

test.each(TEXTS)('the chapters in %s follow their plan', (_, { chapters }, plan) => {
  expect(chapters.map((chapter) => chapter.map(kindOf).join(' '))).toEqual(plan);
});

const anHour = { start: FIRST_HALF_LIFE, end: FIRST_HALF_LIFE + HOUR_MS };
const yearlyLimit = (score: number) => getMaxInfo(0, classForScore(score)).maxTransfer;
const kova = (amount: number) => `${amount.toLocaleString('en')}ϟ`;

/** What the app counts with, and the chapters that name it. */
const FIGURES = [
  [5, kova(computeKovaCoin({ me: anHour, witness: [] }, anHour.end))],
  [5, kova(coinFromInvited(anHour, anHour.end))],
  [5, kova(transferFee())],
  [6, kova(exchangeFee({ from: 'sKova', to: 'lKova' }))],
  [7, kova(yearlyLimit(0))],
  [12, TILE_MAX_UNITS.toLocaleString('en')],
  [12, kova(TOKENIZING_BOUNDS.KOVA.unit)],
  [12, kova(TOKENIZING_BOUNDS.KOVA.limit ?? 0)],
  [12, `${TOKENIZING_FEES.KOVA}%`],
  [17, kova(yearlyLimit(1))],
  [17, kova(yearlyLimit(FIRST_KEPT_HUNDRED))],
] as const;

test.each(TEXTS)('the figures in %s are those of the app', (_, { chapters }) => {
  for (const [chapter, figure] of FIGURES) {
    // Not as the end of a longer figure.
    const whole = new RegExp(`(?<![\\d.,])${figure}`);
    expect(JSON.stringify(chapters[chapter - 1])).toMatch(whole);
  }
});

test.each([
  [360, [310, 260], [260, 260]],
  [700, [650, 600], [600, 600]],
  [701, [650, 550], [600, 500]],
])('pictures fit into a window %i wide', (windowWidth, day, cycle) => {
  const sizeOf = (picture: 'day' | 'cycle') => Object.values(pictureSize(picture, windowWidth));
  expect([sizeOf('day'), sizeOf('cycle')]).toEqual([day, cycle]);
});
