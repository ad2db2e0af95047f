import { type DimensionValue, StyleSheet, View } from 'react-native';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AppButton, BUTTON_TYPE } from './AppButton';
import { useDelayedLoading } from './useDelayedLoading';
import { useLargeText } from './useLargeText';

interface FormButtonsProps {
  leave: { title: string; onPress: () => void };
  /** `busy` while the form is being sent. */
  submit: { title: string; onPress: () => void; ready: boolean; busy: boolean };
  /** The margin of the form's fields, so that the buttons stand in line with them. */
  side?: DimensionValue;
}

/** The last row of a form: the button that leaves it, and the one that sends it. */
export function FormButtons({
  leave,
  submit: { title, onPress, ready, busy },
  side = spacing.side,
}: FormButtonsProps) {
  const { t } = useTranslation();
  const isLong = useDelayedLoading(busy);
  const isStacked = useLargeText();
  const look = isStacked ? ({ size: 'page' } as const) : { bgStyle: styles.inRow };
  return (
    <View style={[styles.bottom, { marginHorizontal: side }, !isStacked && styles.row]}>
      <AppButton {...leave} {...look} type={BUTTON_TYPE.cancel} />
      <AppButton
        title={isLong ? t('processing') : title}
        onPress={onPress}
        {...look}
        type={ready && !busy ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: { marginVertical: 20, gap: spacing.block },
  row: { flexDirection: 'row' },
  inRow: { marginHorizontal: 0 },
});
