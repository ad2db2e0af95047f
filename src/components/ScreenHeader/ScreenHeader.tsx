import { DrawerActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { fontWeight, spacing } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import backIcon from '@/static/images/icon/back-arrow.png';
import drawerIcon from '@/static/images/icon/drawer.png';
import { AppText } from '../AppText';
import { signInStyles } from '../commonStyles';
import { IconButton } from '../IconButton';
import { useUserKind } from '../useUserKind';
import { useCoinDataCache } from './useCoinDataCache';

interface ScreenHeaderProps {
  /** The props of the screen itself. */
  props: { navigation: { goBack(): void } };
  /** Shows the drawer's button instead of the back arrow. */
  menu?: boolean;
  /** Shows nothing instead of the back arrow. */
  none?: boolean;
  /** The key of the title, or the title itself. */
  nonekova?: string;
  /** Also for users without identity verification, on pages that all users open. */
  isForAll?: boolean;
}

/**
 * The header for users with identity verification. For the others it is usually empty: their pages have
 * one of their own.
 */
export function ScreenHeader({
  props: { navigation },
  menu,
  none,
  nonekova,
  isForAll,
}: ScreenHeaderProps) {
  const { t } = useTranslation();
  const drawerHost = useNavigation();
  const { isNonKycUser } = useUserKind();
  useCoinDataCache();

  if (isNonKycUser && !isForAll) return null;
  return (
    <View style={styles.bar}>
      <View style={signInStyles.header}>
        <View style={styles.side}>
          {menu && (
            <IconButton
              source={drawerIcon}
              {...DRAWER}
              label={t('View_more')}
              onPress={() => drawerHost.dispatch(DrawerActions.openDrawer())}
            />
          )}
          {!menu && !none && (
            <IconButton
              source={backIcon}
              {...BACK}
              mirrors
              label={t('Back')}
              onPress={() => navigation.goBack()}
            />
          )}
        </View>
        {nonekova ? (
          <View style={styles.middle}>
            <AppText accessibilityRole="header" style={styles.title}>
              {messageText(t, nonekova)}
            </AppText>
          </View>
        ) : null}
        <View style={styles.side} />
      </View>
    </View>
  );
}

const DRAWER = { width: 20, height: 25 };
const BACK = { width: 15, height: 27 };

const styles = StyleSheet.create({
  bar: { zIndex: 9 },
  side: { flex: 1, alignItems: 'flex-start', paddingStart: spacing.side },
  middle: { flex: 5, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 19, fontWeight: fontWeight.strong, textAlign: 'center' },
});
