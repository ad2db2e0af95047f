import { useEffect, useEffectEvent, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { AppText } from '@/components/AppText';
import { minusIcon, plusIcon } from '@/components/commonIcons';
import { PressArea } from '@/components/PressArea';
import { useInterval } from '@/components/useInterval';
import { VIEW_FILTER_MAX } from '@/config/landNumbers';
import { colors, controlSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

interface NumberFilterProps {
  label: string;
  value: number;
  /** Called when the number has come to rest. */
  onChange: (number: number) => void;
}

const STEP = 5;
const REPEAT_MS = 200;
/** The buttons must not move under the finger when the number gets another digit. */
const NUMBER_WIDTH = 60;

/** A stepper: two buttons change the number, and go on for as long as they are held. */
export function NumberFilter({ label, value, onChange }: NumberFilterProps) {
  const { t } = useTranslation();
  const { fontScale } = useWindowDimensions();
  const [number, setNumber] = useState(value);
  const [heldStep, setHeldStep] = useState(0);
  useInterval(
    () => setNumber((last) => Math.min(Math.max(last + heldStep, 0), VIEW_FILTER_MAX)),
    heldStep === 0 ? null : REPEAT_MS,
  );

  const report = useEffectEvent((latest: number) => {
    if (latest !== value) onChange(latest);
  });
  // The last step may come after the release.
  useEffect(() => {
    if (heldStep === 0) report(number);
  }, [heldStep, number]);

  const stepBy = (step: number) => {
    const next = number + step;
    if (next > 0 && next <= VIEW_FILTER_MAX) setNumber(next);
  };
  const button = (name: string, icon: ImageSourcePropType, step: number) => (
    <PressArea
      accessibilityLabel={`${label}: ${name}`}
      onPress={() => stepBy(step)}
      onLongPress={() => setHeldStep(step)}
      onPressOut={() => setHeldStep(0)}
      style={styles.button}
    >
      <Image source={icon} style={styles.icon} />
    </PressArea>
  );
  return (
    <View style={styles.row}>
      <AppText style={styles.label}>{label}</AppText>
      {button(t('spoken.less'), minusIcon, -STEP)}
      <AppText
        weight="strong"
        testID="numberFilter"
        style={[styles.number, { width: NUMBER_WIDTH * Math.max(fontScale, 1) }]}
      >
        {number}
      </AppText>
      {button(t('spoken.more'), plusIcon, STEP)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.hair },
  label: { flex: 1, fontSize: 15 },
  button: {
    width: controlSize.touch,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  icon: { width: 16, height: 16 },
  number: { textAlign: 'center' },
});
