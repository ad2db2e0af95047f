import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { GameLandRecord } from '@/api/contract/landRoutes';
import { AppText } from '@/components/AppText';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { colors, controlSize, radius, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import emptyPicture from '@/static/Orbisfeld/images/orbisfeld/empty.png';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameList } from '@/views/velmo/components/GameList';
import { GamePage } from '@/views/velmo/components/GamePage';
import { iconLandColor } from '@/views/velmo/components/gameIcons';
import { GameHeader } from '@/views/velmo/header/GameHeader';
import { GameLandCertificate } from './GameLandCertificate';
import { GameLandRow, LAND_ROW_HEIGHT } from './GameLandRow';
import { useGameLands } from './useGameLands';

/** The player's lands, each with its certificate. */
export default function GameLandListScreen() {
  const navigation = useNavigation();
  const [certified, setCertified] = useState<GameLandRecord>();
  const goBack = () => (certified ? setCertified(undefined) : navigation.goBack());
  useBackKey(() => {
    goBack();
    return true;
  });
  return (
    <GamePage header={<GameHeader name={GAME_SCREEN_NAMES.land} />}>
      {certified && <GameLandCertificate land={certified} onBack={goBack} />}
      {/* Stays as it is behind a certificate, so that the user comes back to the same row. */}
      <View style={certified ? styles.hidden : styles.page}>
        <Lands onPressCertificate={setCertified} onClose={goBack} />
      </View>
    </GamePage>
  );
}

interface LandsProps {
  onPressCertificate: (land: GameLandRecord) => void;
  onClose: () => void;
}

function Lands({ onPressCertificate, onClose }: LandsProps) {
  const { t } = useTranslation();
  const { page, request } = useGameLands();
  return (
    <>
      <View style={styles.count}>
        <View style={styles.disc}>
          <Image source={iconLandColor} style={styles.icon} />
        </View>
        <AppText size="heading">Lands{page && `: ${formatNumber(page.landTotal)}`}</AppText>
      </View>
      <View style={styles.page}>
        {page?.landList.length === 0 ? (
          <View style={styles.empty}>
            <Image source={emptyPicture} resizeMode="contain" style={styles.picture} />
            <AppText tone="quiet">You have no land yet.</AppText>
          </View>
        ) : (
          <GameList rows={page?.landList} request={request} heightOf={rowHeight}>
            {(land) => <GameLandRow item={land} onPressCertificate={onPressCertificate} />}
          </GameList>
        )}
      </View>
      <View style={styles.footer}>
        <GameButton cancel onPress={onClose}>
          {t('Close')}
        </GameButton>
      </View>
    </>
  );
}

const rowHeight = () => LAND_ROW_HEIGHT;

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.block,
    paddingHorizontal: spacing.side,
    paddingVertical: spacing.block,
  },
  disc: {
    width: controlSize.touch,
    height: controlSize.touch,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.raised,
  },
  icon: { width: 35, height: 35 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.block },
  picture: { width: 80, height: 80 },
  footer: { alignItems: 'center', paddingVertical: spacing.small },
});
