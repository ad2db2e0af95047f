const ADDRESS = /\S+@\S+\.\S+/;

/** The key of the text that says what is wrong with an address; empty for a good one. */
export const validateEmail = (email: string | undefined): '' | 'emptyMail' | 'invalidMail' => {
  if (!email) return 'emptyMail';
  return ADDRESS.test(email) ? '' : 'invalidMail';
};
