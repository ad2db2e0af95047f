import {
  ATTENDANCE_DAY_KINDS,
  ATTENDANCE_START_SCORE,
  ATTENDANCE_NUMBER_B as MISSED_DAY,
  ATTENDANCE_COLOR_B as PENALTY_COLOR,
  ATTENDANCE_COLOR_A as START_COLOR,
} from '@/config/attendanceMarks';
import { number_kova_format } from '@/helpers/numbers';
import { classForScore, FIRST_KEPT_HUNDRED } from '@/rules/attendanceScore';
import { getMaxInfo } from '@/rules/transferLimits';

const yearlyLimit = (score: number) =>
  number_kova_format(getMaxInfo(0, classForScore(score)).maxTransfer, 0)[0];

/** What a score is good for. The last column holds numbers of days. */
export const scoreRuleColumns = [
  {
    title: 'Score',
    item1: '0',
    item2: `1 – ${FIRST_KEPT_HUNDRED - 1}`,
    item3: `${FIRST_KEPT_HUNDRED}+`,
  },
  {
    title: 'Max_Transfer',
    item1: yearlyLimit(0),
    item2: yearlyLimit(1),
    item3: yearlyLimit(FIRST_KEPT_HUNDRED),
  },
  { title: 'Increasing_Trelp', item1: '0 ', item2: '7 ', item3: '7 ' },
] as const;

/** The colours of the days, with the points that each has brought or cost. */
export const scoreLegend: readonly { color: string; content: string }[] = [
  { color: PENALTY_COLOR, content: `-${MISSED_DAY}` },
  { color: START_COLOR, content: String(ATTENDANCE_START_SCORE) },
  ...ATTENDANCE_DAY_KINDS.map(({ points, color }, at) => {
    const next = ATTENDANCE_DAY_KINDS[at + 1]?.points ?? points + 1;
    return { color, content: next > points + 1 ? `${points} – ${next - 1}` : String(points) };
  }),
];
