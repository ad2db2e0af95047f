import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { MINE_MARKER_COLORS } from '@/config/landColors';
import { colors, controlSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

interface ColorChoiceProps {
  chosen: string;
  onChoose: (color: string) => void;
}

/** The list has three shades of each hue, one after the other. Here each hue is a column. */
const SHADES = [0, 1, 2];
const ROWS = SHADES.map((shade) =>
  MINE_MARKER_COLORS.filter((_, index) => index % SHADES.length === shade),
);

/** The colours for the numbers on the map. */
export function ColorChoice({ chosen, onChoose }: ColorChoiceProps) {
  const { t } = useTranslation();
  return (
    <View accessibilityRole="radiogroup" style={styles.colors}>
      {ROWS.map((row, shade) => (
        <View key={row[0]} style={styles.row}>
          {row.map((color, hue) => (
            <PressArea
              key={color}
              accessibilityRole="radio"
              accessibilityLabel={t('spoken.color', { number: hue * SHADES.length + shade + 1 })}
              aria-checked={color === chosen}
              onPress={() => onChoose(color)}
              style={styles.swatch}
            >
              <View style={[styles.ring, color === chosen && styles.chosen]}>
                <View style={[styles.color, { backgroundColor: color }]} />
              </View>
            </PressArea>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Seven areas as wide as a thumb need some of the panel's padding, where phones are narrow.
  colors: { marginTop: spacing.small, marginHorizontal: -spacing.small },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // On the narrowest phones they share the width.
  swatch: { flexShrink: 1, width: controlSize.touch, minWidth: 0 },
  ring: {
    padding: spacing.hair,
    borderWidth: 2,
    borderRadius: radius.full,
    borderColor: colors.clear,
  },
  chosen: { borderColor: colors.text },
  color: { width: 26, height: 26, borderRadius: radius.full },
});
