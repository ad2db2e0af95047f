import { Children, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { fontFamily } from '@/config/theme';
import { COIN_SIGNS } from './spokenText';

const SIGN = new RegExp(`([${COIN_SIGNS}])`);

/** Draws the signs of the coins in our font, in a text that has the phone's own: that lacks them, or has others. */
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
