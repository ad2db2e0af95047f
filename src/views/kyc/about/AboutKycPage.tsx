import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { Ground } from '@/components/Ground';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { kycActionImages } from '../kycActionImages';
import { kycTextStyles } from '../styles/kycTextStyles';

const NOTES = [
  { image: kycActionImages.iconNote1, content: '1NotesKyc' },
  { image: kycActionImages.iconNote2, content: '2NotesKyc' },
  { image: kycActionImages.iconNote3, content: '3NotesKyc' },
  { image: kycActionImages.iconNote4, content: '4NotesKyc' },
] as const;

/** What to know before verifying one's identity. */
export default function AboutKycPage({
  navigation,
}: {
  navigation: Pick<NativeStackNavigationProp<Routes>, 'navigate'>;
}) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <Ground />
      <BackHeader title={t('Notes_KYC')} handelBack={() => navigation.navigate('DrawerHome')} />
      <ScrollView contentContainerStyle={styles.notes}>
        {NOTES.map(({ image, content }) => (
          <View key={content} style={kycTextStyles.flexRow}>
            <Image source={image} style={styles.imgNote} />
            <AppText style={styles.textConditions}>{t(content)}</AppText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const ICON = kycTextStyles.widthScreen / 7;

const styles = StyleSheet.create({
  page: { flex: 1 },
  notes: { gap: 40, paddingHorizontal: 20, paddingVertical: spacing.section },
  imgNote: { width: ICON, height: ICON, marginEnd: 10 },
  textConditions: { flex: 1, fontSize: 16, letterSpacing: 0.5, color: colors.text },
});
