import { useState } from 'react';
import { Image, ImageBackground, View } from 'react-native';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { colors, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import { ModalWindow } from '@/platform/ModalWindow';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import * as icons from '@/views/velmo/components/gameIcons';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { itemRaised, itemShaken, levelComing, stageComing, starsFalling } from './upgradeMotion';
import { upgradeScene } from './upgradeScene';

const success = {
  close: icons.btnCloseSuccess,
  stage: icons.bgUpgradeSuccess,
  stars: icons.bgStarSuccess,
  levels: icons.detailSuccess,
};
const failure = {
  close: icons.btnCloseFail,
  stage: icons.bgUpgradeFail,
  stars: icons.bgStarFail,
  levels: icons.detailFail,
};

/** Tells how the upgrade of an item went: its stars, and its level before and after. */
export default function StarUpgradeInfo() {
  const styles = stylesFor(useGameMetrics());
  const { t, direction } = useTranslation();
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => state.userVelmoReducer.successUpgradesItem);
  const items = useAppSelector((state) => state.userVelmoReducer.userPellgrove.items);
  const [isOpen, setIsOpen] = useState(true);
  if (!answer?.success) return null;

  const { isSuccess, picture, outcome } = upgradeScene(answer.data.upgrade, items ?? []);
  const look = isSuccess ? success : failure;
  const leave = () => {
    dispatch(gameActions.showNotiUpgrade(false));
    dispatch(gameActions.deleteSuccess());
  };
  return (
    <ModalWindow visible={isOpen} skipsFadeIn onHidden={leave}>
      <View accessibilityViewIsModal style={styles.backdrop}>
        <AnimatedView motion={stageComing}>
          <ImageBackground source={look.stage} style={styles.stage}>
            {picture && (
              <AnimatedView motion={isSuccess ? itemRaised : itemShaken}>
                <Image source={picture} style={styles.item} />
              </AnimatedView>
            )}
          </ImageBackground>
        </AnimatedView>
        <View style={styles.outcome}>
          <AnnouncedText
            size="heading"
            weight="strong"
            tone={isSuccess ? 'action' : 'danger'}
            style={styles.result}
          >
            {isSuccess ? t('upgrade.succeeded') : t('upgrade.failed')}
          </AnnouncedText>
          <ImageBackground source={look.stars} style={styles.stars}>
            {outcome?.stars.map((star, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: stars have nothing but their place.
              <AnimatedView key={at} motion={starsFalling[at]}>
                <Image source={star} style={styles.star} />
              </AnimatedView>
            ))}
          </ImageBackground>
          {outcome && (
            <ImageBackground source={look.levels} style={styles.levels}>
              {outcome.previous !== undefined && (
                <AppText style={styles.level}>{`Lv ${outcome.previous}`}</AppText>
              )}
              <Image
                source={icons.iconArrow}
                style={[styles.arrow, direction === 'rtl' && styles.turned]}
              />
              <AnimatedView motion={levelComing}>
                <AppText style={styles.level}>{`Lv ${outcome.level}`}</AppText>
              </AnimatedView>
            </ImageBackground>
          )}
          {answer.data.upgrade.usedCharm && (
            <AppText style={styles.charm}>A lucky charm has kept its level.</AppText>
          )}
        </View>
        <PressArea
          accessibilityLabel={t('Close')}
          onPress={() => setIsOpen(false)}
          style={styles.close}
        >
          <Image source={look.close} style={styles.cross} />
        </PressArea>
      </View>
    </ModalWindow>
  );
}

const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ground,
  },
  stage: { width, height: width, alignItems: 'center', justifyContent: 'center' },
  item: { width: width / 3.5, height: width / 3.5, resizeMode: 'contain' },
  // The rays around the stage reach behind it.
  outcome: { marginTop: -0.14 * width, gap: spacing.small },
  result: { textAlign: 'center' },
  stars: {
    width,
    height: width / 6.675,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.small,
  },
  star: { width: 30, height: 30 },
  levels: {
    width,
    height: width / 4.45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.side,
  },
  level: { minWidth: 60, fontSize: 15, fontWeight: fontWeight.bold, textAlign: 'center' },
  arrow: { width: 26, height: 26 },
  turned: { transform: [{ scaleX: -1 }] },
  charm: { textAlign: 'center' },
  close: { position: 'absolute', top: '7%', end: 0, width: width / 4, height: width / 4 },
  cross: { width: '100%', height: '100%', resizeMode: 'contain' },
}));
