import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { BackHeader } from '@/components/BackHeader';
import { HeaderImage } from '@/components/HeaderImage';
import { ScreenContainer } from '@/components/ScreenContainer';
import type { Routes } from '@/config/routes';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useBackKey } from '@/platform/useBackKey';
import picture from '@/static/images/email-done.png';
import { useAppDispatch } from '@/store';
import { splashActions } from '@/store/actionCreators';

/** Tells that the address is registered. There is no way back, since the code can't be used again. */
export default function EmailDoneScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<Routes, 'EmailDone'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  useBackKey(() => true);

  const moveOn = () => {
    if (params?.autoEmailDetection) {
      dispatch(splashActions.updateSplash({ isSplash: false, isAuth: false }));
      return;
    }
    // The pages before this one are over. The profile, which may have opened them, isn't always the first
    // page of its stack.
    const isFromProfile = navigation.getState().routes.some(({ name }) => name === 'Profile');
    if (isFromProfile) navigation.popTo('Profile');
    else navigation.popToTop();
  };

  return (
    <ScreenContainer>
      <BackHeader title={t('Success')} testID="emailDone" />
      <HeaderImage image={picture} />
      <AppButton
        title={t('Confirm')}
        type={BUTTON_TYPE.submit}
        size="page"
        onPress={moveOn}
        bgStyle={styles.confirm}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  confirm: { marginHorizontal: spacing.side, marginVertical: 20 },
});
