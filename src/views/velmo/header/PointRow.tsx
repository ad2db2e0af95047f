/*
 * Draws one chip for each entry of GAME_POINT_ROWS, side by side and equally wide. The name of an
 * entry is also the key of its balance, so a balance that is not known yet reaches the picture and
 * the figure as undefined. Both get the same value and the same isSeen. The Energy chip ends with
 * a plus button, which calls onPlus and is disabled while the lock flag in the store is set.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { iconPlus } from '@/views/velmo/components/gameIcons';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GAME_POINT_ROWS } from '@/views/velmo/tables/headerRows';
import { BalanceFigure } from './BalanceFigure';
import { HoppingPicture } from './HoppingPicture';
import { BOTTOM_GAP, pictureSize } from './headerLayout';
import type { Balances } from './useBalances';

interface PointRowProps {
  balances: Balances;
  isSeen: boolean;
  chipHeight: number;
  /** Of the plus sign beside the energy. */
  onPlus: () => void;
}

/** What the player spends while playing. */
export function PointRow({ balances, isSeen, chipHeight, onPlus }: PointRowProps) {
  const metrics = useGameMetrics();
  const { t } = useTranslation();
  const isLocked = useAppSelector((state) => state.statusVelmoReducer.stateLockAction);
  const plusSize = metrics.width / 18;
  // The height limit keeps the picture inside a chip that has shrunk: with a width of 360, a chip
  // of 44 gets a picture of 32.7 (360 / 11), and a chip of 30 one of 22 (30 - 8).
  const size = pictureSize(metrics, chipHeight);
  return (
    <View style={styles.row}>
      {GAME_POINT_ROWS.map(({ id, name, imageUrl }) => {
        const value = balances[name];
        const isEnergy = name === 'Energy';
        return (
          <View key={id} style={[styles.chip, { height: chipHeight }]}>
            <HoppingPicture
              source={imageUrl}
              label={name}
              size={size}
              value={value}
              isSeen={isSeen}
            />
            <BalanceFigure name={name} value={value} isSeen={isSeen} style={styles.figure} />
            {isEnergy && (
              <IconButton
                source={iconPlus}
                width={plusSize}
                height={plusSize}
                label={t('spoken.getEnergy')}
                disabled={isLocked}
                onPress={onPlus}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * chipHeight() in headerLayout subtracts the same BOTTOM_GAP that pads the row here, so the two
 * must change together or the chips no longer fit the band.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.medium,
    paddingHorizontal: spacing.side,
    paddingBottom: BOTTOM_GAP,
  },
  chip: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: radius.full,
    backgroundColor: colors.card,
  },
  figure: { flex: 1, fontSize: fontSize.body, textAlign: 'center' },
});
