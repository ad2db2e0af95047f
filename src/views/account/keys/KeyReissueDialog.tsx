import type { NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isSessionOver, refusalOf } from '@/api/failures';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppText } from '@/components/AppText';
import { ConfirmDialog } from '@/components/ConfirmDialog';
import { confirmModalStyles } from '@/components/confirmModalStyles';
import { DialogTitle } from '@/components/DialogTitle';
import { LoadingModal } from '@/components/LoadingModal';
import { useTask } from '@/components/useTask';
import { KEY_PAGE_REISSUE_TYPE, type Routes } from '@/config/routes';
import { fontSize, spacing } from '@/config/theme';
import type { KeyPair } from '@/helpers/keys/keyPairs';
import { logFailure } from '@/helpers/logFailure';
import { messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { withFee } from '@/locales/withFee';
import { keyReissueFee } from '@/rules/fees';
import { passwordError } from '@/rules/passwordRules';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { PasswordField } from '@/views/account/passwordPrompt/PasswordField';
import { useBalanceStore } from '@/views/wallet/assets/useBalanceStore';
import { reissueKeys } from './reissueKeys';

interface KeyReissueDialogProps {
  /** Shows the question with which a re-issue begins. */
  visible: boolean;
  setVisible: (visible: boolean) => void;
  navigation: Pick<NavigationProp<Routes>, 'navigate'>;
  /** Called when the user gives up after a try. */
  onClose: () => void;
}

/** Gives the user new keys, after a question and the password, and opens the page that shows them. */
export function KeyReissueDialog({
  visible,
  setVisible,
  navigation,
  onClose,
}: KeyReissueDialogProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ account }) => account);
  const [step, setStep] = useState<'start' | 'confirmed' | 'password'>('start');
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [keys, setKeys] = useState<KeyPair>();
  const balances = useBalanceStore();
  const { busy, start } = useTask();

  const type = (text: string) => {
    setPassword(text);
    setError('');
  };
  const close = () => {
    setStep('start');
    type('');
  };

  const submit = async () => {
    const broken = passwordError(password);
    if (broken) {
      setError(broken);
      return;
    }
    try {
      const made = await reissueKeys(dispatch, user, password);
      setKeys(made);
      if (made) {
        balances.refresh('sKova');
        close();
      } else showMessage(dispatch, 'generate_key_failed');
    } catch (failure) {
      logFailure('re-issuing the keys', failure);
      if (isSessionOver(failure)) {
        close();
        showRequestError(dispatch, failure);
      } else setError(refusalOf(failure) || t('keys.unfinished', { button: t('Submit') }));
    }
  };

  const openKeys = () => {
    if (!keys) return;
    setKeys(undefined);
    const title = t('Certificate_update');
    navigation.navigate('KeyDisplay', { title, type: KEY_PAGE_REISSUE_TYPE, data: keys });
  };

  return (
    <>
      <ConfirmDialog
        visible={visible}
        onHidden={() => step === 'confirmed' && setStep('password')}
        buttons={{
          cancel: { text: t('Cancel'), onPress: () => setVisible(false) },
          confirm: {
            text: t('Confirm'),
            onPress: () => {
              setStep('confirmed');
              setVisible(false);
            },
          },
        }}
      >
        <DialogTitle>{t('Certificate_update')}</DialogTitle>
        <AppText style={confirmModalStyles.message}>
          {withFee(t('content_upKey'), keyReissueFee())}
        </AppText>
      </ConfirmDialog>
      <ConfirmDialog
        visible={step === 'password'}
        onHidden={openKeys}
        buttons={{
          cancel: {
            text: t('Cancel'),
            onPress: () => {
              close();
              onClose();
            },
          },
          confirm: { text: t('Submit'), onPress: () => start(submit) },
        }}
      >
        <DialogTitle>{t('noticePass')}</DialogTitle>
        <PasswordField label={t('noticePass')} onChange={type} />
        {error !== '' && (
          <AnnouncedText tone="danger" style={styles.error}>
            {messageText(t, error)}
          </AnnouncedText>
        )}
      </ConfirmDialog>
      <LoadingModal isLoading={busy} />
    </>
  );
}

const styles = StyleSheet.create({
  error: {
    marginTop: spacing.small,
    fontSize: fontSize.small,
    lineHeight: 20,
    textAlign: 'center',
  },
});
