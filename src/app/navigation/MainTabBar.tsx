import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressArea } from '@/components/PressArea';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { TAB_BAR_HEIGHT } from './tabBarHeight';
import {
  RESTRICTED_TAB_ROUTES,
  TAB_BAR_SCREENS,
  TAB_BUTTONS,
  TABS_WITHOUT_BAR,
} from './tabButtons';

const FAINT = 0.3;

/** A tab with a single screen has no nested screen name. */
function showsBar(tab: BottomTabBarProps['state']['routes'][number]): boolean {
  const screen = getFocusedRouteNameFromRoute(tab);
  return screen ? TAB_BAR_SCREENS.includes(screen) : !TABS_WITHOUT_BAR.includes(tab.name);
}

export function MainTabBar({ state, navigation }: BottomTabBarProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const restricted = useAppSelector(({ account }) => account.isNonKycUser) === true;
  const hasAddress = useAppSelector(({ account }) => Boolean(account.email));
  const current = state.routes[state.index];
  if (current && !showsBar(current)) return null;

  const press = (target: string, name: string) => {
    const event = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    if (target === current?.key || event.defaultPrevented) return;
    if (restricted && RESTRICTED_TAB_ROUTES.includes(name)) {
      const way = t('verification.way', { profile: t('Profile'), verify: t('action-kyc') });
      showMessage(dispatch, hasAddress ? t('verification.meaning') : way);
    } else navigation.navigate(name);
  };

  const room = { minHeight: TAB_BAR_HEIGHT + bottom, paddingBottom: bottom };
  return (
    <View accessibilityRole="tablist" style={[styles.containerBottom, room]}>
      {state.routes.map(({ key, name }) => {
        const button = TAB_BUTTONS[name];
        if (!button) return null;
        const selected = key === current?.key;
        const { picture, size } = selected ? button.focused : button.usual;
        const opacity = restricted && button.dims ? FAINT : 1;
        return (
          <PressArea
            key={key}
            accessibilityLabel={t(button.label)}
            accessibilityRole="tab"
            aria-selected={selected}
            onPress={() => press(key, name)}
            style={styles.itemBottom}
          >
            <Image source={picture} style={{ width: size, height: size, opacity }} />
            {selected && <View style={styles.underline} />}
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  containerBottom: {
    flexDirection: 'row',
    width: '100%',
    backgroundColor: colors.card,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  itemBottom: { flex: 1 },
  underline: {
    position: 'absolute',
    bottom: 2,
    width: 30,
    height: 2,
    backgroundColor: colors.action,
  },
});
