import { Image, Pressable, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, controlSize, radius } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import type { GameMenuEntry, GameMenuRoute } from '@/views/velmo/tables/menus';
import { finishedActivity, MENU_LABELS } from './menuLabels';
import { menuSizes } from './menuLayout';

interface ChildMenuProps {
  list: readonly GameMenuEntry[];
  /** The distance from the end of the window, in widths of an entry of the bar. */
  position: number;
  /** The height of the bar below it. */
  barHeight: number;
  /** The entry that gets a dot. */
  dotted: GameMenuRoute | undefined;
  onPress: (row: GameMenuEntry) => void;
  onClose: () => void;
}

/** The submenu above the tab bar, over the screen. The back key and a press beside it close it. */
export function ChildMenu({ list, position, barHeight, dotted, onPress, onClose }: ChildMenuProps) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const { cell } = menuSizes(metrics);
  const { t } = useTranslation();
  useBackKey(() => {
    onClose();
    return true;
  });
  return (
    <View style={[styles.layer, { bottom: barHeight }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('Close')}
        onPress={onClose}
        style={styles.beside}
      />
      <View accessibilityRole="menu" style={[styles.pill, { end: position * cell }]}>
        {list.map((row) => (
          <PressArea
            key={row.id}
            accessibilityRole="menuitem"
            accessibilityLabel={
              row.name === dotted ? finishedActivity(t) : messageText(t, MENU_LABELS[row.name])
            }
            onPress={() => onPress(row)}
          >
            <Image source={row.imageUrl} style={styles.picture} />
            {row.name === dotted && <View testID="childMenuDot" style={styles.dot} />}
          </PressArea>
        ))}
      </View>
      <View style={[styles.triangle, { end: (position + 1 / 4) * cell }]} />
    </View>
  );
}

const PILL_HEIGHT = controlSize.touch;
const ABOVE_BAR = 15;

const stylesFor = sizedStyles((metrics: GameMetrics) => {
  const { icon, dot } = menuSizes(metrics);
  return {
    layer: { position: 'absolute', top: 0, start: 0, end: 0 },
    // The screen's main button may lie below the menu, in the same colour.
    beside: { ...StyleSheet.absoluteFill, backgroundColor: colors.backdrop },
    pill: {
      position: 'absolute',
      bottom: ABOVE_BAR,
      minWidth: metrics.width / 2,
      height: PILL_HEIGHT,
      flexDirection: 'row',
      justifyContent: 'center',
      borderRadius: radius.full,
      backgroundColor: colors.action,
    },
    picture: { width: icon, height: icon, resizeMode: 'contain' },
    dot: {
      position: 'absolute',
      top: 4,
      end: icon / 20,
      width: dot,
      height: dot,
      borderRadius: dot / 2,
      backgroundColor: colors.danger,
    },
    triangle: {
      position: 'absolute',
      bottom: ABOVE_BAR - 10,
      borderWidth: 10,
      borderBottomWidth: 0,
      borderColor: colors.clear,
      borderTopColor: colors.action,
    },
  };
});
