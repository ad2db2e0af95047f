import type { NavigationProp } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import stars from '@/static/images/background-new.png';
import world from '@/static/images/home/world.png';
import loading from '@/static/images/loading.gif';
import { useAppSelector } from '@/store';
import { AttendanceCoachMark } from './AttendanceCoachMark';
import { CertificateBackupModal } from './backup/CertificateBackupModal';
import { HomeInfoButton } from './HomeInfoButton';
import { HomePicture } from './HomePicture';
import { InvitationBox } from './InvitationBox';
import { KycJewelWidget } from './KycJewelWidget';
import { NonKycBox } from './NonKycBox';
import { useHome } from './useHome';

/** The first of the main pages. Only users with identity verification have a drawer around it. */
export default function HomeScreen(props: { navigation: NavigationProp<Routes> }) {
  const { navigation } = props;
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { isNonKycUser, isBusy, widget, checkInDue } = useHome();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <AttendanceCoachMark
        // The next day's reminder opens although the user has closed this one.
        key={checkInDue}
        isVisible={checkInDue !== undefined}
        navigation={navigation}
        message={t('attendance_notice_msg')}
      />
      <Sky />
      {isBusy && <HomeBusyOverlay />}
      <View style={styles.half}>
        <View style={styles.header}>
          <ScreenHeader props={props} menu />
        </View>
        <HomePicture
          navigation={navigation}
          isNonKycUser={isNonKycUser}
          isWaiting={widget === 'waiting'}
        />
        <HomeInfoButton {...props} />
        {widget === 'jewels' && <KycJewelWidget />}
      </View>
      <View style={[styles.half, styles.footer]}>
        <View style={styles.box}>
          <View pointerEvents="none" style={styles.world}>
            <Image source={world} style={styles.whole} />
          </View>
          {isNonKycUser ? <NonKycBox navigation={navigation} /> : <InvitationBox />}
        </View>
      </View>
      <CertificateBackupModal />
    </View>
  );
}

/** The service can turn off the stars. */
function Sky() {
  const background = useAppSelector(({ setting }) => setting.stateIos.pageHome?.imageBackground);
  return background === 'night' ? (
    <Image source={stars} style={styles.sky} />
  ) : (
    <ScreenBackground />
  );
}

function HomeBusyOverlay() {
  const { t } = useTranslation();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('processing')}
      style={styles.busyOverlay}
    >
      <Image source={loading} style={styles.ring} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.ground },
  sky: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  whole: { width: '100%', height: '100%' },
  busyOverlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  ring: { width: 50, height: 50 },
  half: { flex: 6 },
  header: { height: 55 },
  footer: {
    justifyContent: 'flex-end',
    padding: spacing.side,
    paddingTop: 0,
    paddingBottom: spacing.block,
  },
  box: { flexShrink: 1 },
  // Its rim stands above the box, and its sides leave the page.
  world: {
    position: 'absolute',
    top: -76,
    start: -spacing.side,
    end: -spacing.side,
    aspectRatio: 360 / 440,
  },
});
