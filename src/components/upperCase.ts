import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** Names of coins and functions with an i. They keep their letters in every language. */
const NAMES = /(Dorvik|Orbisfeld|Tokenize|Tokenizing|Trelping|Zibu)/i;

/** Turkish has two letters, i and ı, with the capitals İ and I. Elsewhere the capital of i is I. */
const inTurkish = (text: string) =>
  text
    .split(NAMES)
    .map((part, at) => (at % 2 === 0 ? part.replaceAll('i', 'İ') : part))
    .join('');

const isPhoneTurkish = () => 'i'.toLocaleUpperCase() !== 'I';

/**
 * Puts a text into upper case by the rules of the app's language, if its style asks for upper case. The style
 * alone would write TRELPİNG in Turkish, and on Android it follows the phone's language, not the app's.
 * (Given a language, `toLocaleUpperCase` would do it, but phones search all that they know at each call.)
 */
export function withLocaleUpperCase(
  text: ReactNode,
  style: StyleProp<TextStyle>,
  tag: string,
): ReactNode {
  if (typeof text !== 'string' || StyleSheet.flatten(style)?.textTransform !== 'uppercase')
    return text;
  if (tag !== 'tr' && !isPhoneTurkish()) return text;
  return (tag === 'tr' ? inTurkish(text) : text).toUpperCase();
}
