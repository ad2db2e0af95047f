import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { colors, fontSize } from '@/config/theme';
import { AppText } from './AppText';

interface TitleBlockProps {
  /** False leaves an empty space. */
  textShow?: boolean;
  /** Where the code was sent to. */
  email?: string;
  t?: (key: 'registersLine1' | 'registersLine3') => string;
  textStyle?: StyleProp<TextStyle>;
  emailStyle?: StyleProp<TextStyle>;
  /** These two aren't read: the header of the screen shows the title already. */
  title?: string;
  language?: string;
}

/** Tells that a code is on its way, and where to. */
export function TitleBlock({ textShow, email, t, textStyle, emailStyle }: TitleBlockProps) {
  return (
    <View style={styles.container}>
      {textShow && (
        <>
          <AppText style={[styles.text, textStyle]}>{t?.('registersLine1')}</AppText>
          <AppText style={[styles.email, emailStyle]}>{email}</AppText>
          <AppText style={[styles.text, textStyle]}>{t?.('registersLine3')}</AppText>
        </>
      )}
    </View>
  );
}

const line = { fontSize: fontSize.small, lineHeight: 24, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  container: { margin: 15 },
  text: { ...line, color: colors.text },
  email: { ...line, color: colors.action },
});
