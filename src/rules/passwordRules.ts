const RULES = {
  length: /^.{8,30}$/s,
  letter: /[A-Za-z]/,
  digit: /[0-9]/,
} as const;

type PasswordRule = keyof typeof RULES;

const ALL_RULES: readonly PasswordRule[] = ['length', 'letter', 'digit'];

/** The rules that a password breaks; none for a good one. */
export const validatePassword = (password: string): PasswordRule[] =>
  ALL_RULES.filter((rule) => !RULES[rule].test(password));

/** The key of the text that explains all the rules; empty for a good password. */
export const passwordError = (password: string): '' | 'invvalid_pass' =>
  validatePassword(password).length ? 'invvalid_pass' : '';

/** The key of the text for two passwords that should be the same. */
export const PASSWORD_MISMATCH = 'Validate_pw.not_match';

/**
 * Takes the blanks out of a typed password: keyboards and pasting add them unasked. Every password
 * field does so, or a password set in one field would be refused in another.
 */
export const cleanPassword = (typed: string): string => typed.replace(/\s/g, '');
