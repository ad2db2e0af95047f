import type { NavigationProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { boxStyles } from './boxStyles';

const LINKS = [
  { text: 'action-kyc', route: 'Kyc' },
  { text: 'Setting', route: 'Settings' },
] as const;

/** For users without identity verification: what they need it for, and the pages that they have. */
export function NonKycBox({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  return (
    <>
      <View style={styles.links}>
        {LINKS.map(({ text, route }) => (
          <PressArea
            key={route}
            accessibilityRole="link"
            onPress={() => navigation.navigate(route)}
          >
            <AppText size="small" tone="secondText">
              {t(text)}
            </AppText>
          </PressArea>
        ))}
      </View>
      <View style={[boxStyles.box, styles.box]}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.text}>
          <AppText style={boxStyles.line}>{t('home_info_nonkyc')}</AppText>
        </ScrollView>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  links: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.side,
  },
  box: { height: 300 },
  text: { paddingHorizontal: spacing.small },
});
