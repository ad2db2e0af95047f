/*
 * Draws the offerwall page from the store and the translations: two badges in the header, then a
 * title and five lines of explanation. The badges follow the offerwall entry of the Ads state and
 * show 0 while it is missing. The refresh button shares a cooldown that is tied to a storage key,
 * and a press on it starts that cooldown.
 */
import type { NavigationProp } from '@react-navigation/native';
import { Image, ImageBackground, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { RefreshButton } from '@/components/RefreshButton';
import { ScreenBackground } from '@/components/ScreenBackground';
import { useCooldown } from '@/components/useCooldown';
import { OFFERWALL_RELOAD_INTERVAL } from '@/config/luckyBoxRewards';
import type { Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import plate from '@/static/images/ads/offerwall/icon-bg.png';
import count from '@/static/images/ads/offerwall/offerwall-count.png';
import reward from '@/static/images/ads/offerwall/offerwall-reward-amount.png';
import back from '@/static/images/icon/back.png';
import { useAppSelector } from '@/store';

/**
 * Each text also serves as the React key of its line, so none may appear twice. The fifth line is
 * rendered apart from these because it has its own style.
 */
const DETAILS = [
  'offerwall-event-detail',
  'offerwall-event-detail-1',
  'offerwall-event-detail-2',
  'offerwall-event-detail-3',
] as const;

/** Explains the missions of partners, and shows how many the user has completed. */
export function OfferwallPage({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const offerwall = useAppSelector(({ Ads }) => Ads.offerwall);
  const cooldown = useCooldown(STORAGE_KEYS.OFFERWALL_RELOAD_STAMP, OFFERWALL_RELOAD_INTERVAL);
  // The back button goes to HomeTab by name, so it leads there whichever page came before.
  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <ScreenBackground />
      <View style={styles.header}>
        <IconButton
          source={back}
          {...BACK}
          mirrors
          label={t('Back')}
          onPress={() => navigation.navigate('HomeTab')}
        />
        <Badge icon={count} value={offerwall?.count} />
        <Badge icon={reward} value={offerwall?.reward} />
        <RefreshButton
          label={t('spoken.refreshList')}
          cooldownSeconds={cooldown.secondsLeft}
          onPress={cooldown.start}
        />
      </View>
      <AppText accessibilityRole="header" style={styles.titleTxt}>
        {t('offerwall-title')}
      </AppText>
      <View style={styles.content}>
        {DETAILS.map((key) => (
          <AppText key={key} style={styles.detailTxt}>
            {t(key)}
          </AppText>
        ))}
        <AppText style={[styles.detailTxt, styles.lastDetail]}>
          {t('offerwall-event-detail-4')}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The value has no known type, so any falsy one, such as undefined, null or an empty text, becomes
 * 0, and the rest is turned into text. A count of 7 shows as 7.
 */
const Badge = ({ icon, value }: { icon: ImageSourcePropType; value: unknown }) => (
  <ImageBackground source={plate} style={styles.info}>
    <Image source={icon} style={styles.infoIcon} />
    <AppText style={styles.infoTxt}>{String(value || 0)}</AppText>
  </ImageBackground>
);

/**
 * Spread into the button as its width and height. Like Badge and the styles, it may stand below
 * the page, because it is read only at render, when the whole module has been evaluated.
 */
const BACK = { width: 35, height: 35 };

/**
 * The header's margin of -25 cancels the container's padding of 25 on each side, so the row spans
 * the full width and sets its own padding. Change the two numbers together.
 */
const styles = StyleSheet.create({
  container: { flex: 1, paddingHorizontal: 25 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -25,
    marginBottom: spacing.medium,
    paddingHorizontal: spacing.medium,
    paddingTop: spacing.medium,
  },
  info: { flexDirection: 'row', alignItems: 'center', width: 90, height: 30 },
  infoIcon: { width: 20, height: 20, marginStart: 15, marginEnd: spacing.small },
  infoTxt: { fontSize: fontSize.body },
  titleTxt: {
    marginVertical: 30,
    fontSize: 20,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
  },
  content: { flex: 6, gap: 6 },
  detailTxt: { fontSize: fontSize.body, lineHeight: 23, color: colors.quiet, textAlign: 'center' },
  lastDetail: { marginTop: 15, fontSize: 15 },
});
