/*
 * Shows the website below a header of the app's own. The header stays outside the web page, so it
 * remains in place while the user moves about in the site, and its arrow goes to a fixed route
 * instead of one step back. When the page can't be shown, a message with a button takes its place,
 * and the button calls the retry function that the web page hands over.
 */
import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/components/AboveKeyboard';
import { BackHeader } from '@/components/BackHeader';
import { MessagePage } from '@/components/MessagePage';
import { ScreenBackground } from '@/components/ScreenBackground';
import { WEBSITE_URL } from '@/config/appConfig';
import type { Routes } from '@/config/routes';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { WebPage } from '@/platform/WebPage';

/** Our website inside the app. The arrow leaves it, however far the user has followed its links. */
export default function WebsitePage({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  // The height of the status bar or notch. It is added as padding at the top, because otherwise
  // the header would be drawn beneath it.
  const { top } = useSafeAreaInsets();
  // The arrow names its destination, so it doesn't depend on the history of the web page or on the
  // screen from which the user came. The failure view is a function and not a finished element,
  // because it needs the retry callback that WebPage passes in.
  return (
    <AboveKeyboard style={{ paddingTop: top }}>
      <ScreenBackground />
      <BackHeader title={t('Website')} handelBack={() => navigation.navigate('DrawerHome')} />
      <WebPage
        address={WEBSITE_URL}
        title={t('Website')}
        failure={(retry) => (
          <MessagePage
            message={t('check_network')}
            button={{ title: t('sKovaBiometricsTry'), onPress: retry }}
          />
        )}
        style={styles.site}
      />
    </AboveKeyboard>
  );
}

/**
 * The flex lets the page fill the height that the header leaves. The background gives that area
 * the app's ground colour.
 */
const styles = StyleSheet.create({
  site: { flex: 1, backgroundColor: colors.ground },
});
