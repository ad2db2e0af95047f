import { StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { SwitchTrack } from '@/components/Toggle';
import { fontSize, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

interface ViewSwitchProps {
  isStampView: boolean;
  onPress: () => void;
}

/** Chooses between the calendar and the stamps. The labels can be pressed too. */
export function ViewSwitch({ isStampView, onPress }: ViewSwitchProps) {
  const { t } = useTranslation();
  const label = (text: string, isChosen: boolean) => (
    <AppText
      tone={isChosen ? 'text' : 'quiet'}
      weight={isChosen ? 'strong' : 'regular'}
      style={styles.label}
    >
      {text}
    </AppText>
  );
  return (
    <PressArea
      accessibilityRole="switch"
      accessibilityLabel={t('Normal')}
      aria-checked={isStampView}
      onPress={onPress}
      style={styles.row}
    >
      {label(t('Simple'), !isStampView)}
      <SwitchTrack isOn={isStampView} size={20} />
      {label(t('Normal'), isStampView)}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', gap: spacing.small },
  label: { fontSize: fontSize.body },
});
