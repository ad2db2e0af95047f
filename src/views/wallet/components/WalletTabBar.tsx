import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import {
  TAB_LABEL_COLOR,
  TAB_LABEL_FOCUSED_COLOR,
  TAB_UNDERLINE_COLOR,
} from '@/config/colorPalette';
import { colors, fontWeight } from '@/config/theme';

interface WalletTabBarProps extends BottomTabBarProps {
  /** Already translated. */
  labels: Readonly<Record<string, string>>;
  /** Buttons that stand beside a tab's label while it is open. */
  tools?: Readonly<Record<string, ReactNode>>;
}

/** The tabs at the top of a wallet screen. */
export const WalletTabBar = ({ state, navigation, labels, tools = {} }: WalletTabBarProps) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {state.routes.map(({ key, name }, index) => {
      const isFocused = index === state.index;
      const open = () => {
        const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
        if (!event.defaultPrevented) navigation.navigate(name);
      };
      return (
        <View key={key} style={[styles.tab, isFocused && styles.focused]}>
          <PressArea
            accessibilityRole="tab"
            aria-selected={isFocused}
            disabled={isFocused}
            onPress={open}
            style={[styles.press, !(isFocused && tools[name]) && styles.whole]}
          >
            <AppText
              numberOfLines={1}
              adjustsFontSizeToFit
              // The tools beside a label keep their width, and all labels have the same size.
              maxFontSizeMultiplier={1}
              style={[styles.label, isFocused && styles.focusedLabel]}
            >
              {labels[name]}
            </AppText>
          </PressArea>
          {isFocused && tools[name]}
        </View>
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
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  focused: { borderBottomWidth: 4, borderBottomColor: TAB_UNDERLINE_COLOR },
  press: { flexShrink: 1 },
  whole: { flex: 1, alignSelf: 'stretch' },
  label: { fontSize: 17, fontWeight: fontWeight.strong, color: TAB_LABEL_COLOR },
  focusedLabel: { color: TAB_LABEL_FOCUSED_COLOR },
});
