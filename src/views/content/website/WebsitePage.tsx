import type { NavigationProp } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressArea } from '@/components/PressArea';
import { WEBSITE_URL } from '@/config/appConfig';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { isIos } from '@/platform/platformName';
import { WebPage } from '@/platform/WebPage';
import back from '@/static/images/content/leave-website.png';

/** Our website inside the app. The floating arrow leaves it, however far the user has followed its links. */
export default function WebsitePage({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <WebPage address={WEBSITE_URL} title={t('Website')} style={styles.site} />
      <PressArea
        accessibilityLabel={t('Back')}
        onPress={() => navigation.navigate('DrawerHome')}
        style={styles.back}
      >
        <Image source={back} style={styles.arrow} />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  site: { flex: 1, backgroundColor: colors.ground },
  back: { position: 'absolute', left: spacing.side, bottom: isIos() ? 120 : 40, zIndex: 9999 },
  arrow: { width: 50, height: 50 },
});
