import type { LanguageCode } from '@/config/languages';
import { termsTextEn } from './termsTextEn';

export interface TermsTextEntry {
  id: number;
  code: LanguageCode;
  translate: (termsSelector?: unknown) => string;
}

/** English comes first, because languages without terms of their own show it. */
export const termsTextTable: readonly [TermsTextEntry, ...TermsTextEntry[]] = [
  { id: 1, code: 'en', translate: termsTextEn },
];
