import type { enTranslations, gameTexts } from './en';

type Wording<Table> = {
  [Key in keyof Table]: Table[Key] extends string ? string : Wording<Table[Key]>;
};

/**
 * The table of a language other than English. It needs every key of the English one; a table that lacks
 * texts or spells a key in another way says so with `Omit` and `Record`.
 */
export type TranslationTable = Wording<
  Omit<typeof enTranslations, keyof typeof gameTexts | 'Something_error'>
> &
  Record<'Somthing_error', string>;
