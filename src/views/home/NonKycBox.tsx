import type { NavigationProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { buttonLooks } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { markRoomAbove } from '@/components/markRoom';
import { PressArea } from '@/components/PressArea';
import type { Routes } from '@/config/routes';
import { controlSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppSelector } from '@/store';
import { HomeBox, HomeBoxLine } from './HomeBox';

const LINKS = [
  { text: 'Setting', route: 'Settings', look: buttonLooks.cancel },
  { text: 'action-kyc', route: 'Kyc', look: buttonLooks.submit },
] as const;

/** For users without identity verification: what they need it for, and the pages that they have. */
export function NonKycBox({ navigation }: { navigation: NavigationProp<Routes> }) {
  const { t } = useTranslation();
  const hasAddress = useAppSelector(({ account }) => Boolean(account.email));
  const meaning = t('verification.meaning');
  const howTo = t('verification.way', { profile: t('Profile'), verify: t('action-kyc') });
  const links = (
    <View style={styles.links}>
      {LINKS.map(({ text, route, look }) => (
        <PressArea
          key={route}
          accessibilityRole="link"
          onPress={() => navigation.navigate(route)}
          style={[styles.link, look.container]}
        >
          <AppText weight="strong" style={[styles.label, look.label]}>
            {t(text)}
          </AppText>
        </PressArea>
      ))}
    </View>
  );
  return (
    <HomeBox height={300} footer={links}>
      <AppText weight="strong" style={styles.hint}>
        {hasAddress ? meaning : `${meaning} ${howTo}`}
      </AppText>
      {t('home_info_nonkyc')
        .split('\n\n')
        .map((paragraph) => (
          <HomeBoxLine key={paragraph}>{paragraph}</HomeBoxLine>
        ))}
    </HomeBox>
  );
}

const styles = StyleSheet.create({
  hint: { fontSize: 15, lineHeight: 20, ...markRoomAbove(spacing.small) },
  links: { flexDirection: 'row', gap: spacing.medium, padding: spacing.medium, paddingTop: 0 },
  link: {
    flex: 1,
    minHeight: controlSize.touch,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderRadius: radius.control,
  },
  label: { textAlign: 'center', textTransform: 'uppercase' },
});
