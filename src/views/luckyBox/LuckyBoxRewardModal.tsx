/*
 * Shows a won reward in a window: title, message, picture and one button. The texts arrive ready
 * in the reward, and the only work done here is to set the amount into the message in its own
 * style. The window holds no state: the caller shows it through isRewarded and reacts to
 * onReceiveItem.
 */
import { Image, ImageBackground, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import type { LuckyBoxRewardView } from '@/config/luckyBoxRewards';
import { ModalWindow } from '@/platform/ModalWindow';
import plate from '@/static/images/ads/luckybox/bg-rewarded.png';
import button from '@/static/images/ads/luckybox/get-item-btn.png';
import { rewardStyles as styles } from './luckyBoxGuideStyles';
import { rewardIcons } from './rewardIcons';

interface LuckyBoxRewardModalProps {
  isRewarded: boolean;
  reward: LuckyBoxRewardView;
  /** The caller hides the window. */
  onReceiveItem: () => void;
}

/** Tells the user what was in a lucky box. */
export function LuckyBoxRewardModal({
  isRewarded,
  reward,
  onReceiveItem,
}: LuckyBoxRewardModalProps) {
  const { title, content, amount, icon, btnText } = reward;
  // The message is cut at its marker so that the amount can be styled apart. "You get {n} today"
  // with the amount 5 gives "You get " and " today", with the 5 drawn between them. Without an
  // amount the message stays whole, and "after" is undefined, which draws nothing.
  const [before, after] = amount ? content.split('{n}') : [content];
  return (
    <ModalWindow visible={isRewarded}>
      <View accessibilityViewIsModal style={styles.modalBackground}>
        <ImageBackground source={plate} style={styles.bgImage}>
          <AppText accessibilityRole="header" style={styles.txtTitle}>
            {title}
          </AppText>
          <AppText style={styles.txtContent}>
            {before}
            {amount && <AppText style={styles.txtContentHighlight}>{amount}</AppText>}
            {after}
          </AppText>
          <Image source={rewardIcons[icon]} style={styles.icon} />
          <PressArea onPress={onReceiveItem}>
            <ImageBackground source={button} style={styles.bgImageBtn}>
              <AppText style={styles.txtBtn}>{btnText}</AppText>
            </ImageBackground>
          </PressArea>
        </ImageBackground>
      </View>
    </ModalWindow>
  );
}
