/*
 * Draws an introduction, a table of LUCKY_BOX_REWARDS and a footer with two buttons, one to go
 * back and one that is disabled. Headings and rows take their columns from the same three styles,
 * which keeps them in line. The reward for the window is looked up at the first render, and
 * isRewarded decides whether the window shows. A press on the window's button runs receive, which
 * hides it and leaves the screen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { buttonLooks } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { ScreenBackground } from '@/components/ScreenBackground';
import { LUCKY_BOX_REWARDS, luckyBoxRewardViews, REWARD_AT_START } from '@/config/luckyBoxRewards';
import type { Routes } from '@/config/routes';
import { useTranslation } from '@/locales/useTranslation';
import { LuckyBoxGuideRow } from './LuckyBoxGuideRow';
import { LuckyBoxRewardModal } from './LuckyBoxRewardModal';
import { guideStyles as styles } from './luckyBoxGuideStyles';

/**
 * Pairs a translation key with the style of its column, from left to right. The key is also the
 * React key, so no two headings may share one. With "as const" the pairs stay tuples of literal
 * keys.
 */
const HEADINGS = [
  ['lucky-box-info-header-1', styles.infoFirstColumn],
  ['lucky-box-info-header-2', styles.infoSecondColumn],
  ['lucky-box-info-header-3', styles.infoThirdColumn],
] as const;

/**
 * Built once, outside the component, so that the rows share one object at each render. The column
 * styles must stay those of HEADINGS, or the cells would no longer stand under their titles.
 */
const ROW_STYLE = {
  container: styles.itemContainer,
  firstColumn: styles.infoFirstColumn,
  secondColumn: styles.infoSecondColumn,
  thirdColumn: styles.infoThirdColumn,
  iconStyle: styles.iconStyle,
  textStyle: styles.textStyle,
};

/** What a lucky box can hold, and how likely each reward is. */
export default function LuckyBoxGuideScreen({
  navigation,
}: NativeStackScreenProps<Routes, 'LuckyBoxGuide'>) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // Stays false until an advertising network is connected, which then opens the box.
  const [isRewarded, setIsRewarded] = useState(false);
  // The function runs at the first render only, so the texts stay in the language that was in use
  // then. The lookup can come back empty, which is why the window is drawn only if there is a
  // reward.
  const [reward] = useState(() => luckyBoxRewardViews(t)[REWARD_AT_START]);

  const receive = () => {
    setIsRewarded(false);
    navigation.goBack();
  };
  return (
    <View style={[styles.container, { paddingTop: top, paddingBottom: bottom }]}>
      <ScreenBackground />
      <View style={styles.introduce}>
        <AppText accessibilityRole="header" style={styles.introduceTitle}>
          {t('lucky-box-intro-1')}
        </AppText>
        <AppText style={styles.introduceText}>{t('lucky-box-intro-2')}</AppText>
      </View>
      <View style={styles.info}>
        <View style={styles.infoHeader}>
          {HEADINGS.map(([key, column]) => (
            <View key={key} style={column}>
              <AppText style={styles.infoHeaderText}>{t(key)}</AppText>
            </View>
          ))}
        </View>
        <ScrollView contentContainerStyle={styles.infoBody}>
          {LUCKY_BOX_REWARDS.map((item, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes.
            <LuckyBoxGuideRow key={at} item={item} style={ROW_STYLE} />
          ))}
        </ScrollView>
        <View style={styles.infoFooter}>
          <PressArea
            onPress={() => navigation.goBack()}
            style={[buttonLooks.cancel.container, styles.infoFooterCancel]}
          >
            <AppText style={[styles.infoFooterText, buttonLooks.cancel.label]}>
              {t('Cancel')}
            </AppText>
          </PressArea>
          {/* There is no advertisement to watch yet. */}
          <PressArea disabled style={[buttonLooks.disabled.container, styles.infoFooterWatch]}>
            <AppText style={[styles.infoFooterText, buttonLooks.disabled.label]}>
              {t('watch-btn-text')}
            </AppText>
          </PressArea>
        </View>
      </View>
      {reward && (
        <LuckyBoxRewardModal isRewarded={isRewarded} reward={reward} onReceiveItem={receive} />
      )}
    </View>
  );
}
