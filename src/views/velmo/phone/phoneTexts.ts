/** The same in every language, like most texts of the game. */
export const phoneTexts = {
  Phone_Verification: 'Phone number',
  Verify_01: 'Confirm your phone number',
  Verify_02: 'We send you a code in a text message.',
  Verify_03: 'Each number can belong to one account only.',
  One_more_steps: 'One more step',
} as const;
