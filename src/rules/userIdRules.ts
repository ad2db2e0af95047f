type UserIdError = 'Enter_ID' | 'Please_Enter_ID_Corectly';

/** An ID has 5 to 20 letters and digits; anything else gives the key of the text that says so. */
export const isValidUserIdFormat = (userId: string): UserIdError | undefined =>
  /^[A-Za-z0-9]{5,20}$/.test(userId) ? undefined : 'Please_Enter_ID_Corectly';

/** The whole rule: the form above, with at least one small letter. */
export function validateUserId(userId: string): UserIdError | undefined {
  if (!userId) return 'Enter_ID';
  if (!/[a-z]/.test(userId)) return 'Please_Enter_ID_Corectly';
  return isValidUserIdFormat(userId);
}

/** Capitals don't count in an ID: `Alice` and `alice` are one user. */
export const isSameUserId = (one: string, other: string): boolean =>
  one.toLowerCase() === other.toLowerCase();
