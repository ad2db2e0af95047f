export interface Texts {
  [key: string]: string | Texts;
}

/** Can't be seen, and makes the line that it begins read from right to left. */
const FROM_RIGHT = '\u200F';

const hasArabic = (text: string) => /\p{Script=Arabic}/u.test(text);

/**
 * A phone reads each line from the side of its first letter. An Arabic line that begins with a Latin name
 * would have its words in the wrong order, so every line begins with a mark instead. It stands behind
 * the line's first blanks, so that they can be trimmed. Empty lines stay empty, since pages part paragraphs there.
 */
export const readFromRight = (texts: Texts): Texts =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => {
      if (typeof text !== 'string') return [key, readFromRight(text)];
      return [key, hasArabic(text) ? text.replace(/^ *(?=\S)/gm, `$&${FROM_RIGHT}`) : text];
    }),
  );
