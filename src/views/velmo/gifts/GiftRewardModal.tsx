/*
 * Shows the gift that the store reports, and has the balance fetched once the player confirms. The
 * reward is looked up among the known tiers, and the tier found is copied into local state, so
 * that what is on view no longer depends on the store.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { GIFT_TIERS, GIFT_WON_AFTER, GIFT_WON_BEFORE } from '@/config/game/giftTiers';
import { fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { useSession } from '@/store/useSession';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameWindow } from '@/views/velmo/components/GameWindow';
import { iconWalkToken, iconZibuReward } from '@/views/velmo/components/gameIcons';

/** Tells the user which gift an advertisement has brought. */
export default function GiftRewardModal() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const gameToken = useAppSelector((state) => state.userVelmoReducer.dataUser?.gameToken ?? '');
  const reported = useAppSelector((state) => tierOf(state.Ads.ironSourceNonKycIos.luckyBox.reward));
  // This starts with the reward that is there at the first render. If none matches a tier yet, the
  // check below fills it in during a later render, and it can't loop, because it needs an empty
  // tier.
  const [tier, setTier] = useState(reported);
  // The first gift stays on view, also when the network already reports the next one.
  if (!tier && reported) setTier(reported);

  // The window has no other button, so this is where the request for the new balance starts.
  const confirm = () => {
    dispatch(gameActions.showRewardRandomBoxPopup(false));
    dispatch(gameActions.updateZibu({ userId, token, gameToken }));
  };
  return (
    <GameWindow
      visible
      title="Lucky gift"
      actions={<GameButton onPress={confirm}>{t('Ok')}</GameButton>}
    >
      <AppText size="small" style={styles.sentence}>
        {[GIFT_WON_BEFORE, tier?.unit, GIFT_WON_AFTER].filter(Boolean).join(' ')}
      </AppText>
      <Image source={iconZibuReward} style={styles.reward} />
      <View accessible style={styles.amount}>
        <AppText style={styles.figure}>{tier?.unit}</AppText>
        <Image source={iconWalkToken} accessibilityLabel="Zibu" style={styles.coin} />
      </View>
    </GameWindow>
  );
}

/**
 * The match is exact. '3 Zibu' finds its tier, but the number 3 finds none, and the sentence then
 * leaves the amount out: "You have won Zibu!".
 */
const tierOf = (won: unknown) => GIFT_TIERS.find(({ irrvName }) => irrvName === won);

const styles = StyleSheet.create({
  sentence: { textAlign: 'center' },
  reward: { width: 95, height: 95, resizeMode: 'contain' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: spacing.hair },
  figure: { fontSize: fontSize.title, lineHeight: 30, fontWeight: fontWeight.strong },
  coin: { width: 15, height: 15, resizeMode: 'contain' },
});
