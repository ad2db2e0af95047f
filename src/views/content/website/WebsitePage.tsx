import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackHeader } from '@/components/BackHeader';
import { ScreenBackground } from '@/components/ScreenBackground';
import { WEBSITE_URL } from '@/config/appConfig';
import type { Routes } from '@/config/routes';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { WebPage } from '@/platform/WebPage';

/** Our website inside the app. The arrow leaves it, however far the user has followed its links. */
export default function WebsitePage({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
      <BackHeader title={t('Website')} handelBack={() => navigation.navigate('DrawerHome')} />
      <WebPage address={WEBSITE_URL} title={t('Website')} style={styles.site} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  site: { flex: 1, backgroundColor: colors.ground },
});
