import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, fontSize, fontWeight } from '@/config/theme';
import { experienceOf } from '@/rules/gameRules';
import { useAppSelector } from '@/store';
import { GameModal } from '@/views/velmo/components/GameModal';
import { iconExp } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { ModalHeader } from '@/views/velmo/components/ModalHeader';
import { HOME_MODALS, type HomeModalProps } from './homeModals';

const LEVELS = 5;

/** Lists the player's level and the next four, with the experience that leads on from each. */
export function LevelTableModal({ status, handle }: HomeModalProps) {
  const styles = stylesFor(useGameMetrics());
  const current = useAppSelector((state) => state.userVelmoReducer.userPellgrove.exp?.level ?? 0);
  const levels = Array.from({ length: LEVELS }, (_, step) => current + step);
  return (
    <GameModal visible={status} onClose={() => handle(HOME_MODALS.level)} style={styles.box}>
      <ModalHeader title="Levels" height={50} fontSize={fontSize.title} />
      <View style={styles.middle}>
        <View style={styles.table}>
          <View style={[styles.row, styles.heading]}>
            <View style={[styles.cell, styles.first]}>
              <AppText maxFontSizeMultiplier={1.2} style={styles.headingText}>
                Level
              </AppText>
            </View>
            <View style={styles.cell}>
              <AppText maxFontSizeMultiplier={1.2} style={styles.headingText}>
                Experience
              </AppText>
            </View>
          </View>
          {levels.map((level, at) => (
            <View key={level} accessible style={[styles.row, at % 2 === 1 && styles.second]}>
              <View style={[styles.cell, styles.first]}>
                <AppText
                  maxFontSizeMultiplier={1.2}
                  style={[styles.text, level === current && styles.current]}
                >
                  {level}
                </AppText>
              </View>
              <View style={styles.cell}>
                <Image source={iconExp} style={styles.icon} />
                <AppText
                  maxFontSizeMultiplier={1.2}
                  style={[styles.text, level === current && styles.current]}
                >
                  {experienceOf(level)}
                </AppText>
              </View>
            </View>
          ))}
          <View aria-hidden style={[styles.row, styles.second, styles.more]}>
            <AppText maxFontSizeMultiplier={1} style={styles.dots}>
              {'.\n.\n.'}
            </AppText>
          </View>
        </View>
      </View>
    </GameModal>
  );
}

const CORNER = 20;

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => ({
  box: { height: heightW / 1.5, padding: 0, borderRadius: CORNER },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  table: {
    width: width / 1.4,
    height: 0.48 * heightW,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: CORNER,
  },
  row: { flex: 1, flexDirection: 'row', backgroundColor: colors.card },
  heading: { backgroundColor: colors.line },
  second: { backgroundColor: colors.raised },
  cell: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  first: { borderEndWidth: 1, borderEndColor: colors.line },
  // Lower than a row, also in a low window and on an unfolded phone.
  icon: { width: width / 11, height: Math.min(width / 11, 0.05 * heightW), resizeMode: 'contain' },
  text: { width: width / 5.6, fontSize: fontSize.body, lineHeight: 22, textAlign: 'center' },
  current: { color: colors.action, fontWeight: fontWeight.bold },
  headingText: { fontSize: fontSize.heading, fontWeight: fontWeight.strong },
  more: { alignItems: 'center', justifyContent: 'center' },
  dots: { fontSize: 15, lineHeight: 8 },
}));
