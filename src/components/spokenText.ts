import { isValidElement, type ReactNode } from 'react';
import { TOKENIZING_SIGN } from '@/config/textConstants';
import { DORVIK_SIGN, KOVA_SIGN } from '@/config/walletAssetKinds';

/** Screen readers skip the signs of the coins, or read the names of the letters that they are. */
const COINS: Readonly<Record<string, string>> = {
  [KOVA_SIGN]: 'Kova',
  [DORVIK_SIGN]: 'Dorvik',
  [TOKENIZING_SIGN]: 'Dorvik',
};

export const COIN_SIGNS = Object.keys(COINS).join('');

const SIGNS = new RegExp(`\\s*([${COIN_SIGNS}])`, 'g');

/** The words of a text. Undefined if a component draws some of them, or if a part of them can be pressed. */
export function wordsOf(node: ReactNode): string | undefined {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) {
    const parts = node.map(wordsOf);
    return parts.includes(undefined) ? undefined : parts.join('');
  }
  if (!isValidElement<{ children?: ReactNode; onPress?: unknown }>(node)) return '';
  const { children, onPress } = node.props;
  return onPress || children === undefined ? undefined : wordsOf(children);
}

/** What a screen reader says instead of a text with signs of coins. Undefined for any other text. */
export function spokenText(text: ReactNode): string | undefined {
  const words = wordsOf(text);
  const spoken = words?.replace(SIGNS, (_, sign: string) => ` ${COINS[sign]}`);
  return spoken === words ? undefined : spoken?.trim();
}
