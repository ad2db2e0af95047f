import type { enTranslations, gameTexts } from './en';

type Wording<Table> = {
  [Key in keyof Table]: Table[Key] extends string ? string : Wording<Table[Key]>;
};

/** What a table beside English holds. The few that differ say so with `Omit` and `Record`. */
export type TranslationTable = Wording<
  Omit<typeof enTranslations, keyof typeof gameTexts | 'Something_error'>
> &
  Record<'Somthing_error', string>;
