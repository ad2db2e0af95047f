import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, fontWeight, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { experienceOf } from '@/rules/gameRules';
import { useAppSelector } from '@/store';
import { iconInfor1 } from '@/views/velmo/components/gameIcons';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';
import { ProgressBar } from '@/views/velmo/components/ProgressBar';
import { formatCompact } from '@/views/velmo/header/gameDisplayHelpers';
import { GAME_ABILITIES } from '@/views/velmo/tables/abilities';
import { HOME_MODALS, type HomeModalKind } from './homeModals';

interface ParameterPanelProps {
  type: HomeModalKind;
  /** Opens the window of this name. */
  handle: (name: HomeModalKind) => void;
}

/** One aspect of the character: the rank, the level, or the three abilities. */
export function ParameterPanel({ type, handle }: ParameterPanelProps) {
  const open = () => handle(type);
  if (type === HOME_MODALS.rank) return <RankPanel open={open} />;
  if (type === HOME_MODALS.level) return <LevelPanel open={open} />;
  return <AbilityPanel open={open} />;
}

function RankPanel({ open }: { open: () => void }) {
  const rank = useAppSelector((state) => state.userVelmoReducer.rankUser);
  return (
    <ProgressBand
      label="Rank"
      value={rank?.score ?? 0}
      // A rank without a row in the table has no next one, so its bar is full.
      most={rank?.maxValue ?? rank?.score ?? 0}
      color={colors.coin}
      open={open}
    >
      {rank?.imageUrl && <Image source={rank.imageUrl} style={styles.tier} />}
    </ProgressBand>
  );
}

function LevelPanel({ open }: { open: () => void }) {
  const exp = useAppSelector((state) => state.userVelmoReducer.userPellgrove.exp);
  const level = exp?.level ?? 0;
  return (
    <ProgressBand
      label="Level"
      value={exp?.points ?? 0}
      most={experienceOf(level)}
      color={colors.action}
      open={open}
    >
      <AppText weight="strong" numberOfLines={1} maxFontSizeMultiplier={1} style={styles.level}>
        Lv {level}
      </AppText>
    </ProgressBand>
  );
}

interface ProgressBandProps {
  label: string;
  value: number;
  most: number;
  color: string;
  open: () => void;
  children: ReactNode;
}

/** There is no room for six digits. */
const figure = (value: number) => (value < 100_000 ? formatNumber(value) : formatCompact(value));

/** Long numbers stand below each other. */
export const progressText = (value: number, most: number): string =>
  `${figure(value)}/${Math.max(value, most) > 999 ? '\n' : ''}${figure(most)}`;

function ProgressBand({ label, value, most, color, open, children }: ProgressBandProps) {
  return (
    <View style={styles.band}>
      <View style={styles.leading}>{children}</View>
      <ProgressBar label={label} value={value / most} color={color} style={styles.bar} />
      <AppText maxFontSizeMultiplier={1} style={[styles.value, { color }]}>
        {progressText(value, most)}
      </AppText>
      <PressArea
        accessibilityLabel={`About your ${label.toLowerCase()}`}
        onPress={open}
        style={styles.action}
      >
        <Image source={iconInfor1} style={styles.actionIcon} />
      </PressArea>
    </View>
  );
}

function AbilityPanel({ open }: { open: () => void }) {
  const ability = useAppSelector((state) => state.userVelmoReducer.userPellgrove.ability);
  const free = useAppSelector((state) => state.userVelmoReducer.userPellgrove.exp?.free ?? 0);
  const isLocked = free <= 0;
  return (
    <View style={styles.abilities}>
      <View>
        {GAME_ABILITIES.map(({ id, title, imageUrl, name, secondName, bgColor }) => {
          const total = ability?.[name] ?? 0;
          const bonus = ability?.[secondName] ?? 0;
          return (
            <View key={id} style={styles.band}>
              <View style={styles.leading}>
                <Image source={imageUrl} style={styles.abilityIcon} />
                <AppText numberOfLines={1} maxFontSizeMultiplier={1} style={styles.label}>
                  {title}
                </AppText>
              </View>
              <View style={[styles.bar, styles.figure]}>
                <AppText size="small" maxFontSizeMultiplier={1} style={{ color: bgColor }}>
                  <AppText size="small" weight="strong" style={{ color: bgColor }}>
                    {total}
                  </AppText>
                  {` (${total - bonus}+${bonus})`}
                </AppText>
              </View>
            </View>
          );
        })}
      </View>
      <PressArea
        accessibilityLabel="Raise your abilities"
        disabled={isLocked}
        onPress={open}
        style={[styles.plusRing, isLocked && styles.plusRingDisabled]}
      >
        <View style={[styles.plusFace, isLocked && styles.plusFaceDisabled]}>
          <AppText maxFontSizeMultiplier={1} style={[styles.plus, isLocked && styles.plusDisabled]}>
            +
          </AppText>
        </View>
      </PressArea>
    </View>
  );
}

const { width } = GAME_METRICS;
const BAND = 45;
const ACTION = 25;
/** Leaves room for a thumb around the small icon, without moving it. */
const THUMB = 10;
const FACE = 36;
const RING = 5;

const styles = StyleSheet.create({
  band: {
    height: BAND,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 30,
    paddingEnd: 12,
  },
  leading: { width: 35 + width / 9, flexDirection: 'row', alignItems: 'center' },
  tier: { width: 45, height: 45 },
  level: { fontSize: 15 },
  bar: { width: width - 64 - ((2 * width) / 9 + width / 6) },
  value: {
    width: width / 6,
    fontSize: 14,
    lineHeight: 17,
    textAlign: 'center',
    fontWeight: fontWeight.strong,
  },
  action: {
    width: ACTION + 2 * THUMB,
    marginHorizontal: -THUMB,
    height: BAND,
  },
  actionIcon: { width: ACTION, height: ACTION },

  abilities: { height: 3 * BAND, flexDirection: 'row', alignItems: 'center' },
  abilityIcon: { width: 35, height: 35 },
  label: { width: width / 9, paddingStart: spacing.hair, fontSize: 15, color: colors.quiet },
  figure: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 30,
    borderRadius: 15,
    backgroundColor: colors.raised,
  },
  plusRing: {
    position: 'absolute',
    end: 12,
    padding: RING,
    borderRadius: 18,
    backgroundColor: colors.raised,
  },
  plusRingDisabled: { backgroundColor: colors.clear },
  plusFace: {
    width: FACE,
    height: FACE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors.action,
    backgroundColor: colors.card,
  },
  plusFaceDisabled: { borderColor: colors.disabled, backgroundColor: colors.disabled },
  plus: { fontSize: 30, lineHeight: 34, color: colors.action },
  plusDisabled: { color: colors.onDisabled },
});
