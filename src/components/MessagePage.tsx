import { StyleSheet, View } from 'react-native';
import { spacing } from '@/config/theme';
import { AnnouncedText } from './AnnouncedText';
import { AppButton, BUTTON_TYPE } from './AppButton';
import { ScreenBackground } from './ScreenBackground';

interface MessagePageProps {
  message: string;
  button?: { title: string; onPress: () => void };
}

/** A page with one sentence, and a button that leads on. */
export const MessagePage = ({ message, button }: MessagePageProps) => (
  <View style={styles.page}>
    <ScreenBackground />
    <AnnouncedText tone="quiet" style={styles.message}>
      {message}
    </AnnouncedText>
    {button && <AppButton {...button} type={BUTTON_TYPE.submit} size="page" />}
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.section,
    paddingHorizontal: spacing.side,
  },
  message: { textAlign: 'center' },
});
