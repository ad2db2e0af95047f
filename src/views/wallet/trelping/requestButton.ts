import type { TFunction } from 'i18next';
import type { UserRecord } from '@/api/contract/records';
import { TRELPING_NAME } from '@/config/textConstants';
import type { TrelpingRecord } from '@/database/userSchemas';
import { serviceNow } from '@/helpers/time/serviceClock';
import { timeText } from '@/helpers/time/times';
import { mayRequestTrelping, nextTrelpingAt } from '@/rules/trelping';

interface RequestButton {
  isOpen: boolean;
  label: string;
}

/** Whether the user can ask for a Trelping now. If not, the button says why. */
export function requestButton(
  t: TFunction,
  newest: TrelpingRecord | undefined,
  user: Partial<UserRecord>,
  now = serviceNow(),
): RequestButton {
  const label = t('reqTrelping');
  if (!newest) return { isOpen: mayRequestTrelping(user), label };
  const opensAt = nextTrelpingAt(newest);
  if (opensAt === undefined) return { isOpen: false, label: t('processing') };
  if (opensAt <= now) return { isOpen: true, label };
  // It opens within a week, so the year can be left out.
  return { isOpen: false, label: `${TRELPING_NAME}: ${timeText(opensAt).slice(5)}` };
}
