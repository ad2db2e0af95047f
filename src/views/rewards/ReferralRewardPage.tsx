/*
 * Shows fixed, translated text about the invitation reward above a picture. The last paragraph
 * holds a link to the page DrawerAboutKyc, and the header gets the page's whole props.
 */
import type { NavigationProp } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { ScreenBackground } from '@/components/ScreenBackground';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import picture from '@/static/images/refferal/reward-bg.png';

/** What the user gets for inviting friends. */
export default function ReferralRewardPage(props: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // The link is a Text inside the paragraph, so it wraps with the words around it. The explicit
  // space and trimStart leave exactly one space after it, whether or not the translation of the
  // third part begins with one.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScreenBackground />
      <ScreenHeader props={props} nonekova={t('invitation-reward-header')} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.text}>
        <AppText weight="strong" style={styles.infoTxt}>
          {t('invitation-reward-title')}
        </AppText>
        <AppText tone="quiet" style={styles.infoTxt}>
          {t('invitation-reward-details')}
        </AppText>
        <AppText tone="quiet" style={[styles.infoTxt, styles.last]}>
          {t('inviation-reward-note-1')}
          <Text
            accessibilityRole="link"
            onPress={() => props.navigation.navigate('DrawerAboutKyc')}
            style={styles.link}
          >
            {t('inviation-reward-note-2')}
          </Text>{' '}
          {t('inviation-reward-note-3').trimStart()}
        </AppText>
      </ScrollView>
      <View style={styles.stage}>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      </View>
    </View>
  );
}

/**
 * The text block may shrink and then scrolls, while the stage grows into the free height. The
 * picture is 300 by 300 at most: if the stage has only 200 left inside its padding, the maximum of
 * 100% limits the height to 200, and the contain mode keeps the proportions.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  // The picture takes what a short text leaves.
  scroll: { flexGrow: 0, flexShrink: 1 },
  text: { paddingVertical: 20, paddingHorizontal: 20 },
  infoTxt: { fontSize: 17, lineHeight: 25 },
  last: { marginTop: 20 },
  link: { color: colors.action },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.side },
  picture: { width: 300, height: 300, maxWidth: '100%', maxHeight: '100%' },
});
