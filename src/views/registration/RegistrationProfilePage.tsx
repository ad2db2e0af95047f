import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { splitName } from '@/components/countries/splitName';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useTask } from '@/components/useTask';
import { useTimeout } from '@/components/useTimeout';
import type { Routes } from '@/config/routes';
import { colors, fontSize, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import birthdayIcon from '@/static/images/icon/birthday.png';
import genderIcon from '@/static/images/icon/gender.png';
import nameIcon from '@/static/images/icon/name.png';
import nationalityIcon from '@/static/images/icon/nationality.png';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { PROFILE_COMPLETION_TYPE } from '@/views/signin/signInPage/profileCompletion';
import { openEmailStep } from './openEmailStep';
import { completeProfile, registerWithProfile } from './submitProfile';

const MALE = 1;
const COMPLETED_MS = 500;

const NOTICES = ['Please_double_check', 'Provided_information', 'Information_incorrect'] as const;

/** Shows the profile once more before it is sent, since it can't be changed afterwards. */
export default function RegistrationProfilePage({
  navigation,
  route: { params: profile },
}: NativeStackScreenProps<Routes, 'RegistrationProfilePage'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { busy, start } = useTask();
  const [isCompleted, setIsCompleted] = useState(false);
  // The phone has the user's key file by now, with which the sign-in page signs in by itself.
  const startOver = () => navigation.reset({ index: 0, routes: [{ name: 'SignInPage' }] });
  useTimeout(startOver, isCompleted ? COMPLETED_MS : null);

  const { nationality, birthName, name, showsName, gender } = profile;
  const writtenName = splitName(nationality, birthName).nameSliced || birthName.replace(/_/g, ' ');

  const send = async () => {
    const completes = profile.type === PROFILE_COMPLETION_TYPE;
    const submit = completes ? completeProfile : registerWithProfile;
    const { success, message, isRefused } = await submit(dispatch, profile);
    if (message) showMessage(dispatch, message);
    if (!navigation.isFocused()) return;
    if (isRefused) startOver();
    else if (success && completes) setIsCompleted(true);
    else if (success) openEmailStep(navigation, { autoEmailDetection: true });
  };

  const isWaiting = busy || isCompleted;
  return (
    <ScreenContainer>
      <BackHeader title={t('Register')} handelBack={() => navigation.goBack()} />
      <LoadingModal isLoading={busy} />
      <View style={styles.card}>
        <Named label={t('ID')} value={profile.userId} />
        <Named label={t('Witness')} value={profile.witness} />
        <View style={styles.line} />
        <View style={styles.row}>
          <Fact icon={nationalityIcon}>{profile.countryName}</Fact>
          <Fact icon={nameIcon}>{showsName ? `${name}\n${writtenName}` : writtenName}</Fact>
        </View>
        <View style={styles.row}>
          <Fact icon={genderIcon}>{gender === MALE ? t('Male') : t('Female')}</Fact>
          <Fact icon={birthdayIcon}>{profile.birthday}</Fact>
        </View>
        <View style={styles.line} />
        {NOTICES.map((notice) => (
          <AppText key={notice} size="small" tone="quiet" style={styles.notice}>
            {t(notice)}
          </AppText>
        ))}
      </View>
      <View style={styles.bottom}>
        <AppButton
          testID="registerProfile"
          title={t('Register')}
          size="page"
          type={isWaiting ? BUTTON_TYPE.disabled : BUTTON_TYPE.submit}
          onPress={() => start(send)}
        />
      </View>
    </ScreenContainer>
  );
}

const Named = ({ label, value }: { label: string; value: string }) => (
  <AppText tone="quiet" style={styles.named}>
    {`${label} : `}
    <AppText weight="strong">{value}</AppText>
  </AppText>
);

const Fact = ({ icon, children }: { icon: ImageSourcePropType; children: ReactNode }) => (
  <View style={styles.fact}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <AppText weight="strong" style={styles.value}>
      {children}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: spacing.block,
    margin: spacing.side,
    padding: spacing.side,
    borderRadius: radius.card,
    backgroundColor: colors.card,
  },
  named: { fontSize: fontSize.body },
  line: { height: 1, backgroundColor: colors.line },
  row: { flexDirection: 'row', gap: spacing.block },
  fact: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  icon: { width: 24, height: 24 },
  value: { flex: 1, fontSize: fontSize.body },
  notice: { lineHeight: fontSize.small * 1.4 },
  bottom: { marginHorizontal: spacing.side, marginBottom: spacing.section },
});
