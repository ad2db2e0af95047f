import { memo } from 'react';
import { View } from 'react-native';
import type { GameLandRecord } from '@/api/contract/landRoutes';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, spacing } from '@/config/theme';
import { CertificateButton } from '@/views/land/components/CertificateButton';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';

interface GameLandRowProps {
  item: GameLandRecord;
  onPressCertificate: (land: GameLandRecord) => void;
}

export const LAND_ROW_HEIGHT = 56;

/** A land of the player. The button at its end opens its certificate. */
export const GameLandRow = memo(({ item, onPressCertificate }: GameLandRowProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View testID="gameLandRow" style={styles.row}>
      <AppText size="body" numberOfLines={1} style={styles.title}>
        {item.rowTitle}
      </AppText>
      <CertificateButton land={item.landCode} onPress={() => onPressCertificate(item)} />
    </View>
  );
});

const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: width - 2 * spacing.block,
    height: LAND_ROW_HEIGHT,
    paddingStart: spacing.hair,
    borderBottomWidth: 2,
    borderBottomColor: colors.line,
  },
  title: { flex: 1 },
}));
