import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

/** Below both views of the attendance: when a day begins, and what a score of 0 means. */
export function AttendanceNote() {
  const { t } = useTranslation();
  return (
    <AppText tone="quiet" style={styles.note}>
      {t('Attendance_standard')}
    </AppText>
  );
}

const styles = StyleSheet.create({ note: { marginTop: spacing.medium, fontSize: 15 } });
