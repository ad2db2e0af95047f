import { Children, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { fontFamily } from '@/config/theme';
import { COIN_SIGNS } from './spokenText';

const SIGN = new RegExp(`([${COIN_SIGNS}])`);

/**
 * Draws the signs of our coins in our own font. Some languages are written in the phone's font, which lacks
 * these signs or has others in their place.
 */
export const withCoinFont = (text: ReactNode): ReactNode =>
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
