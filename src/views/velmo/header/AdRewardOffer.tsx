/*
 * Draws the offer window and leaves its rules to useAdRewardOffer, which says what is short,
 * whether the energy is full and whether an advertisement can be watched. The parent owns the open
 * state. A button closes the window and tells whether the player wants to buy, and what follows
 * waits for onHidden, when the window has gone. A second window about Zibu has its own state and
 * stands beside the first.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameWindow } from '@/views/velmo/components/GameWindow';
import { iconAd, iconInfo } from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { MoreIn } from '@/views/velmo/components/MoreIn';
import { type AdRewardOfferProps, useAdRewardOffer } from './useAdRewardOffer';
import { ZibuInfo } from './ZibuInfo';

/** Offers more energy or spins: for Zibu, or for watching an advertisement. */
export function AdRewardOffer(props: AdRewardOfferProps) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  // What isn't named here stays together in offer, so the markup shows which values are decisions
  // of the hook.
  const { icon, word, buy, ...offer } = useAdRewardOffer(props);
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  // Close takes a flag that means buying, and only the buy button passes true. The other handlers
  // are wrapped in functions of their own, so that no argument of a press or a closing can slip in
  // as that flag. Full energy comes first: it replaces both buttons with GOT IT and hides the
  // shortage. Otherwise the text of the shortage does two jobs, as it disables buying and tells
  // the player why, while watching depends on canWatch alone.
  return (
    <>
      <GameWindow
        visible={props.openNotice}
        title={`More ${word}`}
        titleButton={
          props.typeAds === 'energy' && (
            <IconButton
              source={iconInfo}
              width={25}
              height={25}
              label={t('spoken.aboutZibu')}
              onPress={() => setIsInfoOpen(true)}
              style={styles.info}
            />
          )
        }
        onClose={() => offer.close()}
        onHidden={offer.goOn}
        leadsOn={offer.wantsToBuy}
        actions={
          offer.isFull ? (
            <GameButton onPress={() => offer.close()}>GOT IT</GameButton>
          ) : (
            <>
              <GameButton disabled={!!offer.shortage} onPress={() => offer.close(true)}>
                {buy}
              </GameButton>
              <GameButton
                cancel
                disabled={!offer.canWatch}
                icon={iconAd}
                styleIcon={styles.adSign}
                onPress={() => offer.close()}
              >
                WATCH AD
              </GameButton>
            </>
          )
        }
      >
        <View style={styles.content}>
          <AppText style={styles.text}>Do you need more {word}?</AppText>
          <View style={styles.plate}>
            <Image source={icon} style={styles.picture} />
          </View>
          {offer.isFull && (
            <AppText style={[styles.text, styles.hint]}>
              {`Your home holds up to ${offer.maxEnergy}.\nA larger one holds more.`}
            </AppText>
          )}
          {!offer.isFull && offer.shortage && (
            <AppText style={[styles.text, styles.hint]}>{offer.shortage}</AppText>
          )}
          <MoreIn time={offer.nextRefill} tone="quiet" style={styles.text} />
        </View>
      </GameWindow>
      <ZibuInfo status={isInfoOpen} handleInforZibu={setIsInfoOpen} />
    </>
  );
}

/**
 * The round plate is a quarter of the width and its picture a fifth. At a width of 400 that is 100
 * and 80, which leaves 10 on each side of the picture.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => {
  const plate = width / 4;
  const picture = width / 5;
  return {
    info: { position: 'absolute', end: 10 },
    /** The window's own margins are left out, or a hint of two lines would have no room. */
    content: { alignItems: 'center', marginVertical: -spacing.small },
    text: { fontSize: fontSize.small, lineHeight: 17, textAlign: 'center' },
    hint: { color: colors.coin },
    plate: {
      alignItems: 'center',
      justifyContent: 'center',
      width: plate,
      height: plate,
      marginVertical: spacing.medium,
      borderRadius: radius.full,
      backgroundColor: colors.raised,
    },
    picture: { width: picture, height: picture },
    adSign: { bottom: 0, width: 18, height: 18, marginStart: spacing.hair },
  };
});
