import { Image, Pressable, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { colors, controlSize, radius } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';
import type { GameMenuEntry, GameMenuRoute } from '@/views/velmo/tables/menus';
import { MENU_LABELS } from './menuLabels';
import { CELL_WIDTH, DOT_SIZE, ICON_SIZE } from './menuLayout';

interface ChildMenuProps {
  list: readonly GameMenuEntry[];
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
        style={StyleSheet.absoluteFill}
      />
      <View accessibilityRole="menu" style={[styles.pill, { end: position }]}>
        {list.map((row) => (
          <PressArea
            key={row.id}
            accessibilityRole="menuitem"
            accessibilityLabel={messageText(t, MENU_LABELS[row.name])}
            onPress={() => onPress(row)}
          >
            <Image source={row.imageUrl} style={styles.picture} />
            {row.name === dotted && <View testID="childMenuDot" style={styles.dot} />}
          </PressArea>
        ))}
      </View>
      <View style={[styles.triangle, { end: position + CELL_WIDTH / 4 }]} />
    </View>
  );
}

const PILL_HEIGHT = controlSize.touch;
const ABOVE_BAR = 15;

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, start: 0, end: 0 },
  pill: {
    position: 'absolute',
    bottom: ABOVE_BAR,
    minWidth: GAME_METRICS.width / 2,
    height: PILL_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.action,
  },
  picture: { width: ICON_SIZE, height: ICON_SIZE, resizeMode: 'contain' },
  dot: {
    position: 'absolute',
    top: 4,
    end: ICON_SIZE / 20,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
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
});
