/** A name has only Latin letters, blanks and commas. An empty one is not refused. */
export const validateName = (name: string): '' | 'invalidName' =>
  name === '' || /^[a-zA-Z\s, ]+$/.test(name) ? '' : 'invalidName';
