import { LANGUAGE_CODES, LANGUAGE_NAMES, type LanguageCode } from '@/config/languages';

export interface LanguageEntry {
  /** Its place in the list, from 1. */
  id: number;
  code: LanguageCode;
  name: string;
}

export const languageList: readonly LanguageEntry[] = LANGUAGE_CODES.map((code, at) => ({
  id: at + 1,
  code,
  name: LANGUAGE_NAMES[code],
}));
