import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { useInterval } from '@/components/useInterval';
import { AD_WATCH_DELAY, LUCKY_BOX_INTERVAL, LUCKY_BOX_NAME } from '@/config/luckyBoxRewards';
import type { Routes } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { spacing } from '@/config/theme';
import { getItem } from '@/helpers/storage/storageService';
import { useTranslation } from '@/locales/useTranslation';
import { useReducedMotion } from '@/platform/reducedMotion';
import giftBox from '@/static/images/ads/luckybox/giftbox.gif';
import rewardEntry from '@/static/images/refferal/reward-entry.gif';
import stillRewardEntry from '@/static/images/refferal/reward-entry-still.png';
import { useAppSelector } from '@/store';

interface LuckyBoxEntryProps {
  navigation: Pick<NavigationProp<Routes>, 'navigate'>;
}

/** Leads to the lucky box while there is one, otherwise to the reward for invitations. */
export function LuckyBoxEntry({ navigation }: LuckyBoxEntryProps) {
  const isAvailable = useAppSelector((state) => state.Ads.ironSource.luckyBox.isAvailable);
  return isAvailable ? (
    <PressArea
      accessibilityLabel={LUCKY_BOX_NAME}
      onPress={() => navigation.navigate('LuckyBoxGuide')}
    >
      <Image source={giftBox} style={styles.giftBox} />
    </PressArea>
  ) : (
    <RewardEntry onPress={() => navigation.navigate('Referral')} />
  );
}

/** Whether the cooldown after the last lucky box is over. */
async function isCooldownOver(): Promise<boolean> {
  const lastBox = Number(await getItem(STORAGE_KEYS.LUCKY_BOX_STAMP));
  return Date.now() - lastBox >= LUCKY_BOX_INTERVAL;
}

function RewardEntry({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const isStill = useReducedMotion();
  const [isWaiting, setIsWaiting] = useState(true);
  const check = () =>
    isCooldownOver().then(
      (isOver) => setIsWaiting(!isOver),
      // If reading it fails, the next check retries.
      () => undefined,
    );
  useInterval(check, isWaiting ? AD_WATCH_DELAY : null);
  return (
    <PressArea onPress={onPress} style={styles.rewardEntry}>
      <AppText weight="strong" style={styles.rewardTitle}>
        {t('invitation-reward-header')}
      </AppText>
      <Image source={isStill ? stillRewardEntry : rewardEntry} style={styles.reward} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  giftBox: { width: 100, height: 100 },
  rewardEntry: { marginTop: 36, marginBottom: 40, gap: spacing.medium },
  rewardTitle: { textAlign: 'center' },
  reward: { width: 90, height: 90 },
});
