import { APP_NAME } from '@/config/textConstants';
import { logFailure } from '@/helpers/logFailure';
import { termsTextTable } from './termsTextTable';
import { termsTextEn } from './texts/en';

export interface Terms {
  html: string;
  /** English terms run from left to right, even where the rest of the app doesn't. */
  direction: 'ltr' | 'rtl';
}

/** Asks for the terms of this app alone, not for those of the whole ecosystem. */
const THIS_APP = APP_NAME;

const FROM_RIGHT = ['fa', 'ur'];

/** The terms of use in this language, or in English where they are not translated or don't load. */
export async function loadTerms(language: string): Promise<Terms> {
  const { code, translate } =
    termsTextTable.find((entry) => entry.code === language) ?? termsTextTable[0];
  try {
    const html = await translate(THIS_APP);
    return { html, direction: FROM_RIGHT.includes(code) ? 'rtl' : 'ltr' };
  } catch (error) {
    logFailure('loading the terms of use', error);
    return { html: termsTextEn(THIS_APP), direction: 'ltr' };
  }
}
