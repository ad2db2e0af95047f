import type { enTranslations } from './en';

/** Texts of other languages differ from the English ones, but their placeholders are the same. */
type Texts<Table> = {
  [Key in keyof Table]: Table[Key] extends `${string}{{${string}`
    ? Table[Key]
    : Table[Key] extends string
      ? string
      : Texts<Table[Key]>;
};

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: { translation: Texts<typeof enTranslations> };
    nsSeparator: false;
    strictInterpolationChecks: true;
  }
}
