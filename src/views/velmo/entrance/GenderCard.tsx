import { Image } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { light } from '@/components/ScreenBackground';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, fontWeight } from '@/config/theme';
import { cssBackground } from '@/platform/cssBackground';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import type { GenderRow } from '@/views/velmo/tables/genders';

interface GenderCardProps {
  row: GenderRow;
  isChosen: boolean;
  onPress: () => void;
}

export const GenderCard = ({ row, isChosen, onPress }: GenderCardProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <PressArea
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      testID={`gender${row.id}`}
      style={[styles.card, glow, isChosen && styles.chosen]}
    >
      <Image source={row.imageUrl} resizeMode="contain" style={styles.picture} />
      <AppText maxFontSizeMultiplier={1.2} style={[styles.name, isChosen && styles.chosenName]}>
        {row.name}
      </AppText>
    </PressArea>
  );
};

const glow = cssBackground([light(colors.glowViolet, '75% 45%', '50% 45%')]);

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => ({
  card: {
    width: 0.36 * width,
    height: '100%',
    borderWidth: 3,
    borderRadius: 8,
    borderColor: colors.clear,
    backgroundColor: colors.card,
  },
  chosen: { borderColor: colors.action, backgroundColor: colors.raised },
  // The picture has an empty strip at the bottom for the name. In a low window both are smaller.
  picture: { position: 'absolute', top: 0, width: '100%', height: '100%' },
  name: {
    position: 'absolute',
    bottom: '5%',
    fontSize: Math.min(20, heightW / 36),
    lineHeight: Math.min(22, heightW / 33),
    fontWeight: fontWeight.strong,
    color: colors.quiet,
  },
  chosenName: { color: colors.action },
}));
