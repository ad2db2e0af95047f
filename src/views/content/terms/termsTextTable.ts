import type { LanguageCode } from '@/config/languages';
import { termsTextEn } from './termsTextEn';

export interface TermsTextEntry {
  id: number;
  code: LanguageCode;
  translate: (termsSelector?: unknown) => string;
}

/** English comes first: it stands in for every language without terms of its own. */
export const termsTextTable: readonly [TermsTextEntry, ...TermsTextEntry[]] = [
  { id: 1, code: 'en', translate: termsTextEn },
];
