import { CODE_UNVERIFIED_RECEIVER } from '@/api/contract/accountRoutes';
import { refusalCodeOf } from '@/api/failures';
import { i18n } from '@/locales/i18n';

/** What to tell the user if the services refused for this reason. Undefined after any other failure. */
export const unverifiedReceiverText = (error: unknown): string | undefined =>
  refusalCodeOf(error) === CODE_UNVERIFIED_RECEIVER
    ? i18n.t('transfer.unverifiedReceiver')
    : undefined;
