import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenLayout } from '@/components/screenLayout';
import { colors } from '@/config/theme';

/** For the navigators of wallet screens with tabs at the top. */
export const TOP_TABS = {
  // The back key leaves the screen, as the arrow does.
  backBehavior: 'none',
  screenLayout,
  screenOptions: {
    headerShown: false,
    tabBarPosition: 'top',
    sceneStyle: { backgroundColor: colors.clear },
  },
} as const;

/** All pages stay mounted on the same background, so those that are closed have to be hidden. */
export const TabPage = ({ children }: PropsWithChildren) => (
  <View style={[styles.page, !useIsFocused() && styles.closed]}>{children}</View>
);

const styles = StyleSheet.create({ page: { flex: 1 }, closed: { display: 'none' } });
