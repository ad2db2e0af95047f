import type { TFunction } from 'i18next';
import { answerOf, refusalOf } from '@/api/failures';
import { generalErrorText, messageText } from '@/locales/messages';

/** What to tell the user when the photos could not be sent. */
export function uploadFailure(t: TFunction, error: unknown): string {
  const { status, isForeign } = answerOf(error) ?? {};
  if (status === 413) return t('img_too_large');
  if (status === undefined || isForeign) return t('check_network');
  // The service's own message would say no more than that.
  if (status < 300) return t('Err_upload_image');
  return `${status} ${messageText(t, refusalOf(error)) || generalErrorText(t)}`;
}
