import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameLandRecord } from '@/api/contract/landRoutes';
import { AppText } from '@/components/AppText';
import { colors, spacing } from '@/config/theme';
import { CertificateButton } from '@/views/land/components/CertificateButton';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';

interface GameLandRowProps {
  item: GameLandRecord;
  onPressCertificate: (land: GameLandRecord) => void;
}

export const LAND_ROW_HEIGHT = 56;

/** A land of the player. The button at its end opens its certificate. */
export const GameLandRow = memo(({ item, onPressCertificate }: GameLandRowProps) => (
  <View testID="gameLandRow" style={styles.row}>
    <AppText size="body" numberOfLines={1} style={styles.title}>
      {item.rowTitle}
    </AppText>
    <CertificateButton land={item.landCode} onPress={() => onPressCertificate(item)} />
  </View>
));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: GAME_METRICS.width - 2 * spacing.block,
    height: LAND_ROW_HEIGHT,
    paddingStart: spacing.hair,
    borderBottomWidth: 2,
    borderBottomColor: colors.line,
  },
  title: { flex: 1 },
});
