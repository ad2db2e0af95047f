/*
 * Lays out one chip for each entry of GAME_STATUS_ROWS, with a picture, the name and the figure,
 * wrapping after every second chip. The name of an entry is both the text on the chip and the key
 * of its balance. The chip content is built first and then wrapped: in a pressable area that
 * navigates to the land list for Kova, in a plain view for the others. The parent supplies the
 * balances and the chip height, while the chip width comes from the window metrics.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import type { Routes } from '@/config/routes';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { iconLandButton } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GAME_STATUS_ROWS } from '@/views/velmo/tables/headerRows';
import { BalanceFigure } from './BalanceFigure';
import { HoppingPicture } from './HoppingPicture';
import { pictureSize, ROW_GAP } from './headerLayout';
import type { Balances } from './useBalances';

interface StatusGridProps {
  balances: Balances;
  isSeen: boolean;
  chipHeight: number;
}

/** All balances with their names, two in a row. That of Kova opens the list of the user's land. */
export function StatusGrid({ balances, isSeen, chipHeight }: StatusGridProps) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<Routes>>();
  // The chip height limits this too, so on short windows the pictures shrink along with the chips.
  const size = pictureSize(metrics, chipHeight);
  return (
    <View style={styles.grid}>
      {GAME_STATUS_ROWS.map(({ id, name, imageUrl }) => {
        const value = balances[name];
        // This one flag decides both the badge on the picture and the press area around the chip,
        // so the two cannot disagree.
        const opensLand = name === 'Kova';
        // The picture gets no label here, unlike in PointRow, because the name stands beside it as
        // text and would otherwise be read twice.
        const content = (
          <>
            <HoppingPicture source={imageUrl} size={size} value={value} isSeen={isSeen}>
              {opensLand && (
                <Image
                  source={iconLandButton}
                  accessibilityLabel={t('land')}
                  style={styles.badge}
                />
              )}
            </HoppingPicture>
            <AppText maxFontSizeMultiplier={1} tone="quiet" style={styles.text}>
              {name}
            </AppText>
            <BalanceFigure
              name={name}
              value={value}
              isSeen={isSeen}
              style={[styles.text, styles.figure]}
            />
          </>
        );
        // The height is added here because it comes from a prop, while stylesFor knows only the
        // metrics.
        const style = [styles.chip, { height: chipHeight }];
        return opensLand ? (
          <PressArea
            key={id}
            onPress={() => navigation.navigate('GameLandListScreen')}
            style={style}
          >
            {content}
          </PressArea>
        ) : (
          <View key={id} style={style}>
            {content}
          </View>
        );
      })}
    </View>
  );
}

/**
 * Two chips and the gap between them fill the width inside the side padding exactly. If the side
 * padding were 16 and the gap 12, a width of 360 would give chips of 158, and 158 + 12 + 158 = 328
 * = 360 - 2 * 16. A wider chip or gap would push the second chip onto a row of its own.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  grid: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    columnGap: spacing.block,
    rowGap: ROW_GAP,
    paddingHorizontal: spacing.side,
    paddingBottom: spacing.small,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 6,
    width: (width - 2 * spacing.side - spacing.block) / 2,
    minHeight: 0,
    paddingStart: spacing.small,
    paddingEnd: spacing.medium,
    borderRadius: radius.control,
    backgroundColor: colors.card,
  },
  badge: { position: 'absolute', bottom: -4, end: -6, width: 18, height: 18 },
  text: { fontSize: 17 },
  figure: { flex: 1, textAlign: 'right' },
}));
