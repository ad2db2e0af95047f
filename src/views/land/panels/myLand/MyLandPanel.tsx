import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { SectionSpinner } from '@/components/LoadingSpinner';
import { Paginator } from '@/components/Paginator';
import { RefreshButton } from '@/components/RefreshButton';
import { EMPTY_MARK } from '@/config/textConstants';
import { spacing } from '@/config/theme';
import type { MyLandRow } from '@/database/userSchemas';
import { counted } from '@/helpers/numbers';
import { useTranslation } from '@/locales/useTranslation';
import certificateIcon from '@/static/Orbisfeld/images/orbisfeld/certificate.png';
import emptyPicture from '@/static/Orbisfeld/images/orbisfeld/empty.png';
import landIcon from '@/static/Orbisfeld/images/orbisfeld/info.png';
import { LandPanel } from '@/views/land/panels/LandPanel';
import { LandCertificate } from './LandCertificate';
import { MyLandListRow } from './MyLandListRow';
import { PAGE_LENGTH, useMyLands } from './useMyLands';

/** The tiles in which the user holds land, each with its certificate. */
export function MyLandPanel() {
  const { t } = useTranslation();
  const lands = useMyLands();
  const [certified, setCertified] = useState<MyLandRow>();
  const { tiles = 0, shares = 0, isFresh = false } = lands.shown ?? {};
  const isKnown = tiles > 0 || isFresh;
  if (certified) {
    return (
      <LandPanel
        name="myLandPopup"
        icon={certificateIcon}
        title={t('Certificate')}
        onBack={() => setCertified(undefined)}
      >
        <LandCertificate land={certified} />
      </LandPanel>
    );
  }
  return (
    <LandPanel
      name="myLandPopup"
      icon={landIcon}
      title={t('land')}
      detail={isKnown ? `(${counted(tiles, 'tile')}, ${counted(shares, 'share')})` : EMPTY_MARK}
      tools={
        <RefreshButton
          label={t('spoken.refreshLand')}
          isBusy={lands.isRefreshing}
          onPress={lands.refresh}
        />
      }
      hasList
    >
      <MyLandList {...lands} onPressCertificate={setCertified} />
    </LandPanel>
  );
}

interface MyLandListProps
  extends Pick<ReturnType<typeof useMyLands>, 'shown' | 'failure' | 'open'> {
  onPressCertificate: (land: MyLandRow) => void;
}

function MyLandList({ shown, failure, open, onPressCertificate }: MyLandListProps) {
  if (!shown) return null;
  const { rows, tiles, page, isFresh } = shown;
  if (tiles === 0 && !isFresh && !failure) return <SectionSpinner />;
  if (tiles === 0) {
    return (
      <View style={styles.empty}>
        <Image source={emptyPicture} resizeMode="contain" style={styles.picture} />
        <AppText tone="quiet">{isFresh ? 'You have no land yet.' : failure}</AppText>
      </View>
    );
  }
  return (
    <>
      {/* A new page begins at its top. */}
      <ScrollView
        key={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      >
        {rows.map((land) => (
          <MyLandListRow key={land.quadKey} item={land} onPressCertificate={onPressCertificate} />
        ))}
      </ScrollView>
      {tiles > PAGE_LENGTH && (
        <Paginator
          key={tiles}
          total={tiles}
          limit={PAGE_LENGTH}
          max={6}
          active={page}
          receiver={open}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: spacing.block },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.block },
  picture: { width: 80, height: 80 },
});
