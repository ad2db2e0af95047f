/** Nothing typed is no mistake yet; else a name has Latin letters, blanks and commas only. */
export const validateName = (name: string): '' | 'invalidName' =>
  name === '' || /^[a-zA-Z\s, ]+$/.test(name) ? '' : 'invalidName';
