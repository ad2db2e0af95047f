import { OTP_WINDOW_START } from '@/config/serviceSettings';
import { dateKey } from '@/rules/dates';
import { sharedNow } from './serviceClock';

/** The day for which users can check in now. It begins once the phone makes its one-time values. */
export const checkInDay = (): string => dateKey(sharedNow() - OTP_WINDOW_START);
