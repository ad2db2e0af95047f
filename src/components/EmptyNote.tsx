import { Image, StyleSheet, View } from 'react-native';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/no-data.png';
import { AppText } from './AppText';

/** The empty state of a list: shows that it has no rows. */
export function EmptyNote() {
  const { t } = useTranslation();
  return (
    <View style={styles.note}>
      <Image source={picture} style={styles.picture} />
      <AppText size="body" tone="quiet" style={styles.text}>
        {t('noDataFound')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { alignItems: 'center', gap: spacing.block, paddingVertical: 60 },
  picture: { width: 130, height: 130 },
  text: { textAlign: 'center' },
});
