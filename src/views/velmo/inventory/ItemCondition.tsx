/*
 * Shows a wrench and the condition of an item as a percentage, in a colour that tells a full, a
 * worn and a worn-out item apart.
 */
import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { CONDITION_PERCENT, REPAIR_PRICE_FACTOR } from '@/config/game/gameConstants';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import wrench from '@/views/velmo/static/tick-err.png';

/**
 * REPAIR_PRICE_FACTOR is also the number of parts of an unworn item, the same limit below which
 * canRepair allows a repair. A full item gets the action colour, 0 parts the danger colour, and
 * what lies between the coin colour. An item with 3 parts thus reads "60 %" in the coin colour.
 */
function conditionColor(parts: number): string {
  if (parts === REPAIR_PRICE_FACTOR) return colors.action;
  return parts ? colors.coin : colors.danger;
}

/** How worn an item is, in per cent. Each lost fight can take one of the `parts`. */
export function ItemCondition({ parts }: { parts: number }) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  return (
    <View style={styles.condition}>
      <Image accessibilityLabel={t('spoken.condition')} source={wrench} style={styles.wrench} />
      <AppText weight="strong" style={[styles.text, { color: conditionColor(parts) }]}>
        {`${CONDITION_PERCENT * parts} %`}
      </AppText>
    </View>
  );
}

const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  condition: {
    width: width / 3,
    height: 0.22 * width,
    marginEnd: spacing.block,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.medium,
  },
  wrench: { width: width / 15, height: width / 15 },
  text: { fontSize: 15 },
}));
