import type { enTranslations, gameTexts } from './en';

type Wording<Table> = {
  [Key in keyof Table]: Table[Key] extends string ? string : Wording<Table[Key]>;
};

/**
 * The table of a language beside English. One that lacks texts, or spells a key in another way, says so
 * with `Omit` and `Record`.
 */
export type TranslationTable = Wording<
  Omit<typeof enTranslations, keyof typeof gameTexts | 'Something_error'>
> &
  Record<'Somthing_error', string>;
