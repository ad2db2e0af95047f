import { Children, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { fontFamily } from '@/config/theme';
import { COIN_SIGNS } from './spokenText';

const SIGN = new RegExp(`([${COIN_SIGNS}])`);

/**
 * Some languages are written in the phone's own font, which lacks the signs of our coins or has other ones in their
 * place. This draws the signs in such a text in our font.
 */
export const withOwnSigns = (text: ReactNode): ReactNode =>
  Children.map(text, (part) => {
    if (typeof part !== 'string') return part;
    return part.split(SIGN).map((piece, at) =>
      at % 2 === 0 ? (
        piece
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same sign can stand in a text twice.
        <Text key={at} style={styles.sign}>
          {piece}
        </Text>
      ),
    );
  });

const styles = StyleSheet.create({ sign: { fontFamily } });
