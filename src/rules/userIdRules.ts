export type UserIdError = 'Enter_ID' | 'Please_Enter_ID_Corectly';

/** Nothing for 5 to 20 letters and digits, else the key of the text that asks for them. */
export const isValidUserIdFormat = (userId: string): UserIdError | undefined =>
  /^[A-Za-z0-9]{5,20}$/.test(userId) ? undefined : 'Please_Enter_ID_Corectly';

/** The whole rule: there is an ID, with a small letter in it, and it has the form. */
export function validateUserId(userId: string): UserIdError | undefined {
  if (!userId) return 'Enter_ID';
  if (!/[a-z]/.test(userId)) return 'Please_Enter_ID_Corectly';
  return isValidUserIdFormat(userId);
}
