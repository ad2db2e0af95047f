/*
 * Combines the app's form parts into one working screen with an email field, a password field, a
 * confirm dialog and a loading cover. The two typed texts are the source for the error, the field
 * marks and the state of the confirm button, which are worked out anew at each render. Confirm
 * opens the dialog, and Later starts a countdown that drives the cover. Nothing is sent anywhere.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { BackHeader } from '@/components/BackHeader';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { typing } from '@/components/fieldState';
import { HeaderImage } from '@/components/HeaderImage';
import { IconTextInput } from '@/components/IconTextInput';
import { LoadingModal } from '@/components/LoadingModal';
import { ScreenContainer } from '@/components/ScreenContainer';
import { TitleBlock } from '@/components/TitleBlock';
import { useCountdown } from '@/components/useCountdown';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import logo from '@/static/images/logo.png';
import { Providers } from './Providers';

function FormScreen() {
  const { t } = useTranslation();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  // Set when the user first leaves the email field and not reset afterwards. From then on the
  // error follows every keystroke.
  const [ended, setEnded] = useState(false);
  // Either button of the dialog just sets this back to false, so cancelling and confirming end
  // alike.
  const [asks, setAsks] = useState(false);
  // The cover shows while this is above zero. It starts at 0, hence hidden, and Later sets it to
  // 2.
  const [seconds, setSeconds] = useCountdown(0);
  // While `alice` is being typed for the first time there is no error; leaving the field shows
  // one, and adding `@` takes it away again.
  const wrong = ended && !email.includes('@');
  // Needs eight characters or more: `a@b` with `sunny202` enables the button, with `sunny20` it
  // stays disabled. It doesn't wait for either field to be left.
  const ready = email.includes('@') && password.length > 7;

  return (
    <View style={styles.whole}>
      <ScreenContainer>
        <BackHeader title={t('Email')} handelBack={() => setEmail('')} />
        <HeaderImage image={logo} />
        <TitleBlock textShow email={email} t={t} />
        <IconTextInput
          testID="email"
          placeholder={t('Enter_email')}
          keyboardType="email-address"
          value={{ value: email, error: wrong ? t('invalidMail') : '', isValid: ended && !wrong }}
          onChangeText={setEmail}
          onEndEditing={() => setEnded(true)}
        />
        {wrong && <AppText tone="danger">{t('invalidMail')}</AppText>}
        <IconTextInput
          testID="password"
          placeholder={t('Enter_pw')}
          secureTextEntry
          value={typing(password)}
          onChangeText={setPassword}
          onEndEditing={() => {}}
        />
        <View style={styles.buttons}>
          <AppButton
            title={t('Confirm')}
            size="page"
            type={ready ? BUTTON_TYPE.submit : BUTTON_TYPE.disabled}
            onPress={() => setAsks(true)}
          />
          <AppButton
            title={t('Later')}
            size="page"
            type={BUTTON_TYPE.cancel}
            onPress={() => setSeconds(2)}
          />
        </View>
        <View style={styles.below} />
      </ScreenContainer>
      <ConfirmDialog
        visible={asks}
        buttons={{
          cancel: { text: t('Cancel'), onPress: () => setAsks(false) },
          confirm: { text: t('Confirm'), onPress: () => setAsks(false) },
        }}
      >
        <AppText style={confirmModalStyles.title}>{t('Notice')}</AppText>
        <AppText style={confirmModalStyles.message}>{t('deletion_account_detail')}</AppText>
      </ConfirmDialog>
      <LoadingModal isLoading={seconds > 0} />
    </View>
  );
}

export default function Form() {
  return <Providers page={FormScreen} />;
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  buttons: { gap: spacing.block, marginHorizontal: spacing.side },
  below: { height: 300 },
});
