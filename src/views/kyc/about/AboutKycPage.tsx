import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { markRoom } from '@/components/markRoom';
import { ScreenBackground } from '@/components/ScreenBackground';
import type { Routes } from '@/config/routes';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { kycActionImages } from '../kycActionImages';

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
      <ScreenBackground />
      <BackHeader title={t('Notes_KYC')} handelBack={() => navigation.navigate('DrawerHome')} />
      <ScrollView contentContainerStyle={styles.notes}>
        {NOTES.map(({ image, content }) => (
          <View key={content} style={styles.note}>
            <Image source={image} style={styles.imgNote} />
            <AppText size="body" style={styles.text}>
              {t(content)}
            </AppText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  notes: { gap: spacing.block, padding: spacing.side },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.block,
    padding: spacing.block,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  imgNote: { width: 48, height: 48 },
  text: { flex: 1, lineHeight: 22, ...markRoom },
});
