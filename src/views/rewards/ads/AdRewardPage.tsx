/*
 * Lays out the advertisement reward page around the state that useAdReward supplies. The number of
 * watched advertisements decides both what the stage shows and which look the button takes. A
 * press on a complete reward runs claim, and its end comes back as a result that the window at the
 * bottom of the tree displays.
 */
import type { NavigationProp } from '@react-navigation/native';
import { Image, ImageBackground, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { ScreenHeader } from '@/components/ScreenHeader/ScreenHeader';
import { REWARDED_AD_COUNT } from '@/config/appConfig';
import type { Routes } from '@/config/routes';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import banner from '@/static/images/ads/akova/header.png';
import background from '@/static/images/ads/background.png';
import stageBox from '@/static/images/ads/stage-box.png';
import { AdRewardButton } from './AdRewardButton';
import { AdRewardPopup } from './AdRewardPopup';
import { isComplete, stageImage } from './adStages';
import { ClaimResultWindow } from './ClaimResultWindow';
import { useAdReward } from './useAdReward';

/** Shows how many advertisements the user has watched, and gives the reward when there are enough. */
export default function AdRewardPage(props: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // isLoading is true from the start until the count has been fetched. After a won claim it stays
  // true until the result window has been closed, which keeps the button disabled meanwhile.
  const { watched, isLoading, secondsLeft, claim, showsResult, result, closeResult } =
    useAdReward();
  // Returning true marks the key press as handled, so the default action does not follow the
  // goBack.
  useBackKey(() => {
    props.navigation.goBack();
    return true;
  });
  // Stage and button ask isComplete about the same number, so they switch in the same render. With
  // 3 watched and more needed, the stage shows the third picture and a 3 before the total. The
  // result window stays mounted and is controlled by its visible flag, so it can keep its text
  // while it fades out.
  return (
    <ImageBackground
      source={background}
      imageStyle={styles.background}
      style={[styles.page, { paddingTop: top }]}
    >
      <ScreenHeader props={props} nonekova={t('Advertisement')} />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.side }]}
      >
        <ImageBackground source={banner} style={styles.banner}>
          <AppText style={styles.bannerText}>{t('lucky-box-intro-2')}</AppText>
        </ImageBackground>
        <AppText size="heading" weight="strong">
          {t('wTrelping8')}
        </AppText>
        <AppText tone="quiet" style={styles.centred}>
          {t('wTrelping15')}
        </AppText>
        <ImageBackground source={stageBox} resizeMode="stretch" style={styles.stage}>
          {isComplete(watched) ? (
            <AdRewardPopup />
          ) : (
            <>
              <Image source={stageImage(watched)} style={styles.stageImage} />
              <AppText style={styles.counter}>
                {watched}
                <AppText tone="quiet"> / {REWARDED_AD_COUNT}</AppText>
              </AppText>
            </>
          )}
        </ImageBackground>
        <AdRewardButton
          isComplete={isComplete(watched)}
          isLoading={isLoading}
          secondsLeft={secondsLeft}
          onClaim={claim}
        />
        <AppText size="small" tone="quiet" style={styles.centred}>
          {t('lucky-box-intro-3')}
        </AppText>
        <AppText size="small" tone="quiet" style={styles.centred}>
          {t('lucky-box-intro-4')}
        </AppText>
      </ScrollView>
      <ClaimResultWindow visible={showsResult} result={result} onClose={closeResult} />
    </ImageBackground>
  );
}

/**
 * The stage's height of 280 equals the height of the container in AdRewardPopup, which covers it,
 * so change both together. The banner's padding leaves 220 of its 340 for the text. The counter is
 * placed from the end side, which follows the reading direction.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  background: { width: 'auto', height: 'auto', resizeMode: 'cover' },
  content: { alignItems: 'center', gap: spacing.small, paddingHorizontal: 5 },
  centred: { textAlign: 'center' },
  banner: {
    width: 340,
    height: 70,
    marginVertical: spacing.small,
    paddingHorizontal: 60,
    justifyContent: 'center',
  },
  bannerText: { fontSize: fontSize.small, fontWeight: fontWeight.strong, textAlign: 'center' },
  stage: { width: '100%', height: 280, alignItems: 'center', justifyContent: 'center' },
  stageImage: { width: 150, height: 150 },
  counter: {
    position: 'absolute',
    bottom: spacing.block,
    end: spacing.side,
    fontSize: 34,
    fontWeight: fontWeight.bold,
  },
});
