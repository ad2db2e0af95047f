import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { colors, fontSize, fontWeight } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { experienceOf } from '@/rules/gameRules';
import { useAppSelector } from '@/store';
import { iconInfor1 } from '@/views/velmo/components/gameIcons';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import { ProgressBar } from '@/views/velmo/components/ProgressBar';
import { formatCompact } from '@/views/velmo/header/gameDisplayHelpers';
import { AbilityPanel } from './AbilityPanel';
import { bandStylesFor } from './bandStyles';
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
      max={rank?.maxValue ?? 0}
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
      max={experienceOf(level)}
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
  label: 'Rank' | 'Level';
  value: number;
  max: number;
  color: string;
  open: () => void;
  children: ReactNode;
}

/** There is no room for six digits. */
const figure = (value: number) => (value < 100_000 ? formatNumber(value) : formatCompact(value));

/** Long numbers stand below each other. */
export const progressText = (value: number, max: number): string =>
  `${figure(value)}/${Math.max(value, max) > 999 ? '\n' : ''}${figure(max)}`;

function ProgressBand({ label, value, max, color, open, children }: ProgressBandProps) {
  const metrics = useGameMetrics();
  const bandStyles = bandStylesFor(metrics);
  const { t } = useTranslation();
  return (
    <View style={bandStyles.band}>
      <View style={bandStyles.leading}>{children}</View>
      <ProgressBar label={label} value={max && value / max} color={color} style={bandStyles.bar} />
      <AppText
        maxFontSizeMultiplier={1}
        style={[styles.value, { width: metrics.width / 6, color }]}
      >
        {progressText(value, max)}
      </AppText>
      <IconButton
        source={iconInfor1}
        width={25}
        height={25}
        label={t(`spoken.about${label}`)}
        onPress={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tier: { width: 45, height: 45 },
  level: { fontSize: 15 },
  value: {
    fontSize: fontSize.small,
    lineHeight: 17,
    textAlign: 'center',
    fontWeight: fontWeight.strong,
  },
});
