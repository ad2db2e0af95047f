import type { NavigationProp } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { ScreenBackground } from '@/components/ScreenBackground';
import { APP_VERSION, BUILD_NUMBER } from '@/config/appConfig';
import type { Routes } from '@/config/routes';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import faq from '@/static/images_v2/drawer-faq.png';
import profile from '@/static/images_v2/drawer-profile.png';
import settings from '@/static/images_v2/drawer-settings.png';
import whitepaper from '@/static/images_v2/drawer-whitepaper.png';
import { SocialLinks } from '../SocialLinks';

const ENTRIES = [
  { text: 'Profile', icon: profile, route: 'DrawerProfile' },
  { text: 'WhitePaper', icon: whitepaper, route: 'DrawerWhitepaper' },
  { text: 'FAQ', icon: faq, route: 'DrawerFaq' },
  { text: 'Setting', icon: settings, route: 'DrawerSettings' },
] as const;

const SMALL_LINKS = [
  { text: 'Website', route: 'DrawerWebsite' },
  { text: 'Terms', route: 'DrawerTerms' },
  { text: 'aboutKyc', route: 'DrawerAboutKyc' },
] as const;

/** The panel of the drawer, which is the same for every user. */
export function DrawerContent({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.panel}>
      <ScreenBackground lit />
      <ScrollView contentContainerStyle={{ paddingTop: top + spacing.side }}>
        {ENTRIES.map(({ text, icon, route }) => (
          <PressArea key={route} onPress={() => navigation.navigate(route)} style={styles.entry}>
            <Image source={icon} style={styles.icon} />
            <AppText style={styles.label}>{t(text)}</AppText>
          </PressArea>
        ))}
      </ScrollView>
      <SocialLinks place="drawer" style={styles.socialLinks} />
      <View style={styles.links}>
        {SMALL_LINKS.map(({ text, route }) => (
          <PressArea
            key={route}
            accessibilityRole="link"
            onPress={() => navigation.navigate(route)}
          >
            <AppText size="small" tone="quiet">
              {t(text)}
            </AppText>
          </PressArea>
        ))}
      </View>
      <AppText style={styles.version}>{`V${APP_VERSION}.${BUILD_NUMBER}`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  entry: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    paddingVertical: 12,
    paddingHorizontal: spacing.side,
  },
  icon: { width: 25, height: 25 },
  label: { flex: 1, marginStart: 30, fontSize: fontSize.body, fontWeight: fontWeight.strong },
  socialLinks: { paddingHorizontal: spacing.side },
  // In many languages the three names are too long for one line.
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.small,
    paddingHorizontal: spacing.side,
  },
  version: {
    alignSelf: 'flex-end',
    marginBottom: 20,
    paddingEnd: 30,
    fontSize: fontSize.body,
    color: colors.faint,
  },
});
