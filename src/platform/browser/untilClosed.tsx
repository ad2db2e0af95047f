import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors, fontFamily, fontSize, fontWeight, spacing } from '@/config/theme';
import { whenClosed } from '../closeApp.web';

/** Removes the app from the page when it closes, so that nothing of it goes on running. */
export function untilClosed(App: ComponentType): ComponentType {
  return function ClosableApp() {
    const [closed, setClosed] = useState(false);
    useEffect(() => whenClosed(() => setClosed(true)), []);
    return closed ? <ClosedPage /> : <App />;
  };
}

const ClosedPage = () => (
  <View accessibilityRole="alert" style={styles.page}>
    <Text style={styles.title}>Velmora is closed</Text>
    <Text style={styles.hint}>Reload this page to open it again.</Text>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.small,
    padding: spacing.side,
    backgroundColor: colors.ground,
  },
  title: {
    fontFamily,
    fontSize: fontSize.heading,
    fontWeight: fontWeight.strong,
    color: colors.text,
  },
  hint: { fontFamily, fontSize: fontSize.small, color: colors.quiet },
});
