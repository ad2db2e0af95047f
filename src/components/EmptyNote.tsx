import { Image, StyleSheet, View } from 'react-native';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/no-data.png';
import { AppText } from './AppText';
import { SectionSpinner } from './LoadingSpinner';
import type { Knowledge } from './useFetched';

interface EmptyNoteProps extends Knowledge {
  /** What to say of a list that may have rows elsewhere. */
  text?: string;
}

/** In place of a list without rows. It says that there are none only once that is known. */
export function EmptyNote({ isKnown, failure, text }: EmptyNoteProps) {
  const { t } = useTranslation();
  if (!isKnown && !failure) {
    return (
      <View style={styles.waiting}>
        <SectionSpinner />
      </View>
    );
  }
  return (
    <View style={styles.note}>
      <Image source={picture} style={styles.picture} />
      <AppText size="body" tone="quiet" style={styles.text}>
        {isKnown ? (text ?? t('noDataFound')) : failure}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, paddingVertical: 60 },
  note: {
    alignItems: 'center',
    gap: spacing.block,
    paddingVertical: 60,
    paddingHorizontal: spacing.side,
  },
  picture: { width: 130, height: 130 },
  text: { textAlign: 'center' },
});
