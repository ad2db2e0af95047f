/** The browser would align Latin words in an Arabic page to the left. */
export const alignStart: object = { textAlign: 'start' };
