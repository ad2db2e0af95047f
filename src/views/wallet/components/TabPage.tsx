import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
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
export function TabPage({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  useEffect(() => {
    // It may still be open for a field of the page before.
    if (isFocused) Keyboard.dismiss();
  }, [isFocused]);
  return <View style={[styles.page, !isFocused && styles.closed]}>{children}</View>;
}

const styles = StyleSheet.create({ page: { flex: 1 }, closed: { display: 'none' } });
