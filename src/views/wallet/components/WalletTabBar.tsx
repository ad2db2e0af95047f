import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import {
  TAB_LABEL_COLOR,
  TAB_LABEL_FOCUSED_COLOR,
  TAB_UNDERLINE_COLOR,
} from '@/config/colorPalette';
import { colors, fontWeight, spacing } from '@/config/theme';

interface WalletTabBarProps extends BottomTabBarProps {
  /** Already translated. */
  labels: Readonly<Record<string, string>>;
}

/** The tabs at the top of a wallet screen. */
export const WalletTabBar = ({ state, navigation, labels }: WalletTabBarProps) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {state.routes.map(({ key, name }, index) => {
      const isFocused = index === state.index;
      const open = () => {
        const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
        if (!event.defaultPrevented) navigation.navigate(name);
      };
      return (
        <PressArea
          key={key}
          testID={name}
          accessibilityRole="tab"
          aria-selected={isFocused}
          disabled={isFocused}
          onPress={open}
          style={[styles.tab, isFocused && styles.focused]}
        >
          <AppText
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1.3}
            style={[styles.label, isFocused && styles.focusedLabel]}
          >
            {labels[name]}
          </AppText>
        </PressArea>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    minHeight: 55,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  tab: {
    flex: 1,
    paddingHorizontal: spacing.hair,
    borderBottomWidth: 4,
    borderBottomColor: colors.clear,
  },
  focused: { borderBottomColor: TAB_UNDERLINE_COLOR },
  label: { fontSize: 17, fontWeight: fontWeight.strong, color: TAB_LABEL_COLOR },
  focusedLabel: { color: TAB_LABEL_FOCUSED_COLOR },
});
