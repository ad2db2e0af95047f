/*
 * Tells in one sentence the range of what a gift can hold, with a picture above it. The parent
 * decides whether the window exists, and both the button and the card's own closing report back
 * through setVisible.
 */
import { Image, StyleSheet } from 'react-native';
import { AppText } from '@/components/AppText';
import { GIFT_TIER_NAMES } from '@/config/game/giftTiers';
import { useTranslation } from '@/locales/useTranslation';
import { GameButton } from '@/views/velmo/components/GameButton';
import { iconGift } from '@/views/velmo/components/gameIcons';
import { GiftCard } from './GiftCard';

interface GiftTableInfoProps {
  /** Not read: the window shows for as long as its parent draws it. */
  visible: boolean;
  /**
   * Called with false alone, since the window can ask to be closed but doesn't open itself.
   */
  setVisible: (visible: boolean) => void;
}

/** Explains what a gift is. */
export function GiftTableInfo({ setVisible }: GiftTableInfoProps) {
  const { t } = useTranslation();
  const close = () => setVisible(false);
  // Only the first two entries are read, so GIFT_TIER_NAMES has to begin with the smallest tier,
  // followed by the largest.
  const [smallest, largest] = GIFT_TIER_NAMES;
  return (
    <GiftCard
      title="Lucky gift"
      onClose={close}
      style={styles.card}
      action={
        <GameButton width={150} height={50} onPress={close}>
          {t('Ok')}
        </GameButton>
      }
    >
      <Image source={iconGift} style={styles.picture} />
      <AppText size="small" style={styles.message}>
        {`A gift holds between ${smallest.irrvName} and ${largest.irrvName}.`}
      </AppText>
    </GiftCard>
  );
}

const styles = StyleSheet.create({
  card: { height: 320 },
  picture: { width: 136, height: 126, resizeMode: 'contain' },
  message: { textAlign: 'center' },
});
