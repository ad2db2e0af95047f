/*
 * Shows the end of a claim in a modal window, as a reward or as a failure, and leaves closing to
 * its parent. The shape of the result alone decides the title and the message.
 */
import { ImageBackground, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { confirmModalStyles, dialogStylesFor } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, fontWeight } from '@/config/theme';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import button from '@/static/images/ads/ok.png';
import type { ClaimResult } from './useAdReward';

interface ClaimResultWindowProps {
  visible: boolean;
  /**
   * Undefined until the first claim has ended. The window then counts as a failure with an empty
   * message.
   */
  result: ClaimResult | undefined;
  onClose: () => void;
}

/** Tells what a claim has brought. Only its button closes it. */
export function ClaimResultWindow({ visible, result, onClose }: ClaimResultWindowProps) {
  const { t } = useTranslation();
  const dialogStyles = dialogStylesFor(useWindowDimensions());
  // Tests for the property and not its value, so a reward of 0 still counts as one.
  const isReward = result !== undefined && 'reward' in result;
  // Splitting lets the number have its own style inside the sentence. A text like 'You got {n}
  // coins' gives 'You got ' and ' coins'. Without the mark, the second part is undefined and
  // renders nothing, so the number follows the whole text.
  const [before, after] = t('kova-rewarded-content').split('{n}');
  return (
    <ModalWindow visible={visible}>
      <View style={confirmModalStyles.container}>
        <View accessibilityViewIsModal style={dialogStyles.modalBackground}>
          <DialogTitle>{t(isReward ? 'congratulation' : 'Notice')}</DialogTitle>
          <AppText style={confirmModalStyles.message}>
            {isReward ? (
              <>
                {before}
                <AppText style={styles.reward}>{result.reward}</AppText>
                {after}
              </>
            ) : (
              messageText(t, result?.failure ?? '')
            )}
          </AppText>
          <PressArea onPress={onClose}>
            <ImageBackground source={button} style={styles.button}>
              <AppText style={styles.label}>{t('Ok')}</AppText>
            </ImageBackground>
          </PressArea>
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  reward: { fontSize: fontSize.heading, fontWeight: fontWeight.bold, color: colors.coin },
  button: { width: 120, height: 60, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: fontSize.body, fontWeight: fontWeight.strong, color: colors.onAction },
});
