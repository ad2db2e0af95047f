const RULES = {
  length: /^.{8,30}$/s,
  letter: /[A-Za-z]/,
  digit: /[0-9]/,
} as const;

export type PasswordRule = keyof typeof RULES;

const ALL_RULES: readonly PasswordRule[] = ['length', 'letter', 'digit'];

/** The rules that a password breaks; none for a good one. */
export const validatePassword = (password: string): PasswordRule[] =>
  ALL_RULES.filter((rule) => !RULES[rule].test(password));
