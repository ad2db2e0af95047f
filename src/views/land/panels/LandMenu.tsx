import { useState } from 'react';
import { Animated, Image, type ImageSourcePropType, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { useTimeout } from '@/components/useTimeout';
import { LBKOVA_NAME } from '@/config/textConstants';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import type { Motion } from '@/platform/motion';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useBackKey } from '@/platform/useBackKey';
import lbKovaIcon from '@/static/Orbisfeld/images/lbKovaHistory.png';
import landIcon from '@/static/Orbisfeld/images/orbisfeld/info.png';
import menuIcon from '@/static/Orbisfeld/images/orbisfeld/menu.png';
import settingIcon from '@/static/Orbisfeld/images/orbisfeld/setting.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { type LandPopup, landMapActions } from '@/store/slices/orbisfeld';
import { landMenuStyles as styles } from './landMenuStyles';

const UNFOLDING_MS = 600;
const HALF_TURN = { inputRange: [0, 1], outputRange: ['0deg', '180deg'] };

interface LandMenuItem {
  popup: LandPopup;
  name: 'land' | 'history' | 'Setting';
  coin?: string;
  icon: ImageSourcePropType;
}

const ITEMS: readonly LandMenuItem[] = [
  { popup: 'myLandPopup', name: 'land', icon: landIcon },
  { popup: 'lbKovaHistoryPopup', name: 'history', coin: LBKOVA_NAME, icon: lbKovaIcon },
  { popup: 'landSettingPopup', name: 'Setting', icon: settingIcon },
];

/** Stays as it is for a share of the time, and fades for the rest of it. */
const fade = (waiting: number, from: number, to: number): Motion => ({
  steps: [
    { from: { opacity: from }, to: { opacity: from }, ms: waiting * UNFOLDING_MS },
    { from: { opacity: from }, to: { opacity: to }, ms: (1 - waiting) * UNFOLDING_MS },
  ],
});

/** The items appear from the top down and vanish from the bottom up. */
const APPEARING = [0.2, 0.4, 0.6].map((waiting) => fade(waiting, 0, 1));
const VANISHING = [0.8, 0.6, 0.4].map((waiting) => fade(waiting, 1, 0));

/**
 * The map's floating action button. It unfolds the buttons that open the panels, and the back key folds them
 * again before it leaves the map.
 */
export function LandMenu() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const [turn] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  const [state, setState] = useState<'closed' | 'open' | 'closing'>('closed');
  useTimeout(() => setState('closed'), state === 'closing' ? UNFOLDING_MS : null);

  const toggle = () => {
    turn.setValue(isStill ? 1 : 0);
    Animated.timing(turn, { toValue: 1, duration: UNFOLDING_MS, useNativeDriver: true }).start();
    setState(state === 'closed' ? 'open' : 'closing');
  };
  useBackKey(() => {
    if (state !== 'open') return false;
    toggle();
    return true;
  });

  return (
    <View pointerEvents="box-none" style={[styles.container, { marginTop: top }]}>
      <PressArea
        accessibilityLabel={t('View_more')}
        aria-expanded={state === 'open'}
        testID="landMenu"
        onPress={toggle}
        style={styles.menuView}
      >
        <Animated.Image
          source={menuIcon}
          style={[styles.menuImg, { transform: [{ rotate: turn.interpolate(HALF_TURN) }] }]}
        />
      </PressArea>
      {state !== 'closed' && <Items isClosing={state === 'closing'} />}
    </View>
  );
}

function Items({ isClosing }: { isClosing: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const hasLabels = useAppSelector(({ orbisfeld }) => orbisfeld.DIS_FUN_INFO);
  // Premium land is paid in lbKova, so only its buyers have a history.
  const hasHistory = useAppSelector(({ orbisfeld }) => orbisfeld.USER.premium);
  return ITEMS.map(({ popup, name, coin, icon }, place) => {
    const label = coin ? `${t(name)}: ${coin}` : t(name);
    return (
      (!coin || hasHistory) && (
        <AnimatedView key={popup} motion={(isClosing ? VANISHING : APPEARING)[place]}>
          <PressArea
            accessibilityLabel={label}
            onPress={() => dispatch(landMapActions.addPopup({ names: [popup] }))}
            style={styles.menuItem}
          >
            {hasLabels && (
              <AppText numberOfLines={1} style={styles.itemText}>
                {label}
              </AppText>
            )}
            <View style={styles.itemIconView}>
              <Image source={icon} style={styles.itemIcon} />
            </View>
          </PressArea>
        </AnimatedView>
      )
    );
  });
}
