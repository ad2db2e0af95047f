/*
 * Shows a quantity between a minus and a plus, with an optional pair of bigger steps above and
 * below. It keeps no state: a press works out the next quantity from the current props and hands
 * it to onChange, and the new number appears when the parent renders again. The quantity wraps
 * around at both ends, so the buttons are never disabled.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, fontWeight, radius } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { MAX_SPINS } from '@/rules/gameRules';
import decreaseBtn from '@/views/velmo/static/spin/decreaseBtn.png';
import increaseBtn from '@/views/velmo/static/spin/increaseBtn.png';
import { lowered, raised } from './quantity';

interface BuyQuantityStepperProps {
  quantity: number;
  onChange: (quantity: number) => void;
  /**
   * Also the quantity that the plus button leads to when it goes past the maximum.
   */
  step: number;
  /** Adds a button above and one below that change the quantity by this much. */
  bigStep?: number;
  max: number;
}

export function BuyQuantityStepper(props: BuyQuantityStepperProps) {
  const { t } = useTranslation();
  const { quantity, onChange, step, bigStep, max } = props;
  // Going past the maximum gives the step itself and not the remainder: with a maximum of 1000000,
  // raising 999950 by 100 gives 100, not 50.
  const raise = (by: number) => onChange(raised(quantity, by, max));
  // The quantity has to be greater than the step to be lowered. So 5 lowered by 5 gives the
  // maximum instead of 0, and so does 60 lowered by 100.
  const lower = (by: number) => onChange(lowered(quantity, by, max));
  return (
    <View style={styles.column}>
      {bigStep && <BigStepButton title={`+${bigStep}`} onPress={() => raise(bigStep)} />}
      <View style={styles.row}>
        <IconButton
          source={decreaseBtn}
          {...SIGN}
          label={t('spoken.less')}
          onPress={() => lower(step)}
        />
        <AppText
          accessibilityLiveRegion="polite"
          weight="strong"
          maxFontSizeMultiplier={1}
          numberOfLines={1}
          testID="buyQuantity"
          style={[styles.quantity, quantity === MAX_SPINS && styles.longest]}
        >
          {quantity}
        </AppText>
        <IconButton
          source={increaseBtn}
          {...SIGN}
          label={t('spoken.more')}
          onPress={() => raise(step)}
        />
      </View>
      {bigStep && <BigStepButton title={`-${bigStep}`} onPress={() => lower(bigStep)} />}
    </View>
  );
}

interface BigStepButtonProps {
  title: string;
  onPress: () => void;
}

const BigStepButton = ({ title, onPress }: BigStepButtonProps) => (
  <PressArea onPress={onPress} style={styles.bigStep}>
    <AppText size="body" weight="strong">
      {title}
    </AppText>
  </PressArea>
);

/**
 * Stands outside the styles because both icon buttons spread it as props and the row takes its
 * height from it. It has to come before the styles, which read it as soon as the module loads.
 */
const SIGN = { width: 28, height: 28 };

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', alignItems: 'center' },
  // As high as the signs, although a thumb can press more than these.
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', height: SIGN.height },
  quantity: { flex: 1, fontSize: 15, textAlign: 'center' },
  longest: { fontSize: fontSize.small, fontWeight: fontWeight.regular },
  bigStep: {
    width: 90,
    height: 40,
    minHeight: 40,
    marginVertical: 20,
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.raised,
  },
});
