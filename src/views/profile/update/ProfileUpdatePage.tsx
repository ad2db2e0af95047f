import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { answerOf } from '@/api/failures';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { FormButtons } from '@/components/FormButtons';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenContainer } from '@/components/ScreenContainer';
import { useTask } from '@/components/useTask';
import type { Routes } from '@/config/routes';
import { colors, spacing } from '@/config/theme';
import { useSchemaNames } from '@/database';
import { useTranslation } from '@/locales/useTranslation';
import { showBlockingAlert } from '@/platform/alert';
import countryIcon from '@/static/images/profile/update-country.png';
import genderIcon from '@/static/images/profile/update-gender.png';
import personIcon from '@/static/images/profile/update-person.png';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { nameDisplay } from '../nameDisplay';
import { submitProfileUpdate } from './submitProfileUpdate';

/** The last look at a changed profile before it is sent. The page before it gives all the values. */
export default function ProfileUpdatePage({
  navigation,
  route: { params },
}: NativeStackScreenProps<Routes, 'ProfileUpdate'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const schemas = useSchemaNames();
  const { busy, start } = useTask();
  if (!params) return null;
  const { countryName, showsName, ...profile } = params;
  const { nationality, gender, name, birthName, birthday } = profile;

  const submit = async () => {
    try {
      await submitProfileUpdate(dispatch, { token, userId, ...profile }, schemas);
      const openProfile = () => navigation.popTo('Profile');
      showBlockingAlert({
        title: t('Notice'),
        message: t('Updated_successfully'),
        button: { text: t('Ok'), onPress: openProfile },
      });
    } catch (error) {
      if (answerOf(error)?.status !== 503) showRequestError(dispatch, error);
      else {
        showBlockingAlert({
          title: t('Notice'),
          message: t('Server_maintenance'),
          button: { text: t('Ok') },
        });
      }
    }
  };

  return (
    <ScreenContainer>
      <BackHeader title={t('Update_Information')} testID="profileUpdate" />
      <View style={styles.rows}>
        <Row icon={personIcon} label={`${t('Name')} (${nationality})`} value={name} />
        {showsName && (
          <Row label={t('FullName')} value={nameDisplay({ birthName, nationality }, true).name} />
        )}
        <Row icon={countryIcon} label={t('Country')} value={countryName} />
        <Row icon={genderIcon} label={t('Gender')} value={gender === 1 ? t('Male') : t('Female')} />
        <Row icon={personIcon} label={t('Date_Of_Birth')} value={birthday} />
      </View>
      <View style={styles.notes}>
        <AppText size="body">{t('Ask_change_info')}</AppText>
        <AppText size="body" tone="quiet">
          {t('Notice_for_user')}
        </AppText>
      </View>
      <FormButtons
        leave={{ title: t('Cancel'), onPress: navigation.goBack }}
        submit={{ title: t('Confirm'), onPress: () => start(submit), ready: true, busy }}
        side={spacing.side}
      />
      <LoadingModal isLoading={busy} />
    </ScreenContainer>
  );
}

interface RowProps {
  icon?: ImageSourcePropType;
  label: string;
  value: string;
}

const Row = ({ icon, label, value }: RowProps) => (
  <View style={styles.row}>
    {icon ? <Image source={icon} style={styles.icon} /> : <View style={styles.icon} />}
    <AppText tone="quiet">{`${label.trim()}: `}</AppText>
    <AppText weight="strong" style={styles.value}>
      {value}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: spacing.block, padding: spacing.side },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  icon: { width: 35, height: 35 },
  value: { flex: 1 },
  notes: {
    gap: spacing.small,
    marginHorizontal: spacing.side,
    marginTop: 6,
    paddingTop: spacing.side,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
});
