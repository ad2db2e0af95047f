import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { markRoom } from '@/components/markRoom';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { colors } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import type { GameMenuRow } from '@/views/velmo/tables/menus';
import { finishedActivity, MENU_LABELS } from './menuLabels';
import { menuSizes } from './menuLayout';

interface MenuEntryProps {
  row: GameMenuRow;
  isCurrent: boolean;
  /** For an entry with a menu of its own: whether that is open. */
  isOpen: boolean | undefined;
  hasDot: boolean | undefined;
  disabled: boolean;
  onPress: () => void;
}

export function MenuEntry({ row, isCurrent, isOpen, hasDot, disabled, onPress }: MenuEntryProps) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  const label = messageText(t, MENU_LABELS[row.name]);
  return (
    <PressArea
      accessibilityRole="tab"
      accessibilityLabel={hasDot ? `${label}, ${finishedActivity(t)}` : label}
      aria-selected={isCurrent}
      aria-expanded={isOpen}
      disabled={disabled}
      onPress={onPress}
      style={styles.cell}
    >
      <Image source={row.imageUrl} style={[styles.picture, !isCurrent && styles.faded]} />
      <AppText
        numberOfLines={1}
        adjustsFontSizeToFit
        // The bar has a fixed height, so its texts grow only a little with the setting of the
        // phone.
        maxFontSizeMultiplier={1.2}
        tone={isCurrent ? 'action' : 'quiet'}
        style={styles.label}
      >
        {label}
      </AppText>
      <View style={[styles.underline, isCurrent && styles.marked]} />
      {hasDot && <View testID="menuDot" style={styles.dot} />}
    </PressArea>
  );
}

const stylesFor = sizedStyles((metrics: GameMetrics) => {
  const { cell, icon, dot } = menuSizes(metrics);
  return {
    cell: { width: cell, height: '100%' },
    picture: { width: icon, height: icon, resizeMode: 'contain' },
    faded: { opacity: 0.45 },
    label: { fontSize: 11, lineHeight: 14, ...markRoom },
    underline: { width: icon, height: 2 },
    marked: { backgroundColor: colors.action },
    dot: {
      position: 'absolute',
      top: 10,
      end: cell / 5,
      width: dot,
      height: dot,
      borderRadius: dot / 2,
      backgroundColor: colors.action,
    },
  };
});
