/**
 * Aligns a text to the side where reading begins. Without it the browser aligns Latin words to the
 * left, even on an Arabic page.
 */
export const alignStart: object = { textAlign: 'start' };

/** Aligns a text to the side where reading ends. */
export const alignEnd: object = { textAlign: 'end' };
