import { StyleSheet } from 'react-native';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AppText } from './AppText';

/** Stands in a list that has no rows. */
export function EmptyNote() {
  const { t } = useTranslation();
  return (
    <AppText tone="quiet" style={styles.note}>
      {t('noDataFound')}
    </AppText>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: spacing.section, textAlign: 'center' },
});
