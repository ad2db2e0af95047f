import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, radius, spacing } from '@/config/theme';

export interface RadioOption {
  id: string | number;
  text: string;
  testId?: string;
}

interface RadioGroupProps {
  options?: readonly RadioOption[];
  selectedOption: RadioOption;
  onSelect: (option: RadioOption) => void;
  onSelectIndex?: (index: number) => void;
  direction?: 'row' | 'column';
  /** The texts' font size, from which ring and dot take theirs. */
  size?: number;
  unselectedColor?: string;
  selectedColor?: string;
}

/** One choice out of a few, which the screen keeps. */
export function RadioGroup({
  options = [],
  selectedOption,
  onSelect,
  onSelectIndex,
  direction = 'row',
  size = 16,
  unselectedColor = colors.quiet,
  selectedColor = colors.action,
}: RadioGroupProps) {
  const ring = size * 1.125;
  const ringStyle = { width: ring, height: ring, borderRadius: ring / 2, borderWidth: size / 8 };
  const dotStyle = { width: ring / 2, height: ring / 2, backgroundColor: selectedColor };

  return (
    <View accessibilityRole="radiogroup" style={{ flexDirection: direction }}>
      {options.map((option, index) => {
        const checked = option.id === selectedOption.id;
        const color = checked ? selectedColor : unselectedColor;
        return (
          <PressArea
            key={option.id}
            testID={option.testId}
            accessibilityRole="radio"
            aria-checked={checked}
            onPress={() => {
              onSelect(option);
              onSelectIndex?.(index);
            }}
            style={[styles.option, direction === 'column' && styles.start]}
          >
            <View style={[styles.ring, ringStyle, { borderColor: color }]}>
              {checked && <View style={[styles.dot, dotStyle]} />}
            </View>
            <AppText style={{ fontSize: size, color }}>{option.text}</AppText>
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  option: { flex: 1, flexDirection: 'row' },
  start: { justifyContent: 'flex-start' },
  ring: { marginEnd: spacing.small, alignItems: 'center', justifyContent: 'center' },
  dot: { borderRadius: radius.full },
});
