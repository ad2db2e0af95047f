import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { light } from '@/components/Ground';
import { GAME_SCREEN_NAMES, type GameScreenName } from '@/config/game/gameScreenNames';
import { colors, radius, spacing } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';
import { useAppSelector } from '@/store';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';
import { GAME_POINT_ROWS } from '@/views/velmo/tables/headerRows';

export interface GameHeaderProps {
  /** The title. It also decides what the header shows. */
  name: GameScreenName;
  testID?: string;
  /** In the inventory: the last result. The header shows the new Dol only once this is set. */
  dolResult?: unknown;
  /** On the reel: whether the result is on view. Before that, the header shows the old Dol. */
  statusResult?: boolean;
  updateZibu?: boolean;
}

/** The band at the top of the game's screens, with the title and the player's balances. */
export function GameHeader({ name, testID }: GameHeaderProps) {
  const { top } = useSafeAreaInsets();
  const {
    dol = 0,
    zibu = 0,
    energy = 0,
  } = useAppSelector(({ userVelmoReducer }) => userVelmoReducer.userPellgrove);
  const figures: Partial<Record<string, number>> = { Dol: dol, Zibu: zibu, Energy: energy };
  return (
    <View style={[styles.band, { paddingTop: top }]}>
      <AppText accessibilityRole="header" size="title" weight="bold" testID={testID}>
        {name}
      </AppText>
      {name !== GAME_SCREEN_NAMES.account && (
        <View style={styles.figures}>
          {GAME_POINT_ROWS.map(({ id, name: figure, imageUrl }) => (
            <View key={id} style={styles.figure}>
              <Image source={imageUrl} style={styles.picture} />
              <AppText weight="strong">{figures[figure]}</AppText>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    height: GAME_METRICS.HEIGHT_HEADER,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderBottomStartRadius: radius.band,
    borderBottomEndRadius: radius.band,
    backgroundColor: colors.raised,
    ...cssBackground([light(colors.glowViolet, '75% 120%', '88% 0%')]),
  },
  figures: { flexDirection: 'row', gap: spacing.small },
  figure: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.hair,
    paddingHorizontal: spacing.block,
    height: 36,
    borderRadius: radius.full,
    backgroundColor: colors.card,
  },
  picture: { width: 24, height: 24 },
});
