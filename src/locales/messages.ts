import type { ParseKeys, TFunction } from 'i18next';
import { i18n } from './i18n';

const isTextKey = (text: string): text is ParseKeys => i18n.exists(text, { returnObjects: false });

/** What a service or a check has to say: the key of a text, or else a text to be shown as it is. */
export const messageText = (t: TFunction, message: string): string =>
  isTextKey(message) ? t(message) : message;

/** Most languages hold the text of `Something_error` under this key. */
const OTHER_SPELLING: string = 'Somthing_error';

/** "Something went wrong", where nothing better is known. */
export const generalErrorText = (t: TFunction): string =>
  isTextKey(OTHER_SPELLING) ? t(OTHER_SPELLING) : t('Something_error');
