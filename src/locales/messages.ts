import type { ParseKeys, TFunction } from 'i18next';
import { i18n } from './i18n';

const isTextKey = (text: string): text is ParseKeys => i18n.exists(text, { returnObjects: false });

/** Translates a message that is the key of a text, and returns any other as it is. */
export const messageText = (t: TFunction, message: string): string =>
  isTextKey(message) ? t(message) : message;

/** Most languages hold the text of `Something_error` under this key. */
const OTHER_SPELLING: string = 'Somthing_error';

/** "Something went wrong", for failures that give no message. */
export const generalErrorText = (t: TFunction): string =>
  isTextKey(OTHER_SPELLING) ? t(OTHER_SPELLING) : t('Something_error');
