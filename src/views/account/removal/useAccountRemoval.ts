import { api } from '@/api';
import { isInputRefused } from '@/api/failures';
import { accepted } from '@/api/http';
import { useTask } from '@/components/useTask';
import { colors } from '@/config/theme';
import { makeOtpKey } from '@/helpers/keys/hashHelpers';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import trash from '@/static/images/account/acc-remove.png';
import { useAppDispatch } from '@/store';
import { hidePopup, showMessage, showPopup } from '@/store/feedback';
import { reLoginApp } from '@/store/session';
import { showRequestError } from '@/store/showError';
import { removeLocalData } from '@/store/user/claimLocalData';
import { useSession } from '@/store/useSession';
import { usePasswordPrompt } from '@/views/account/passwordPrompt/usePasswordPrompt';

/** Whether no account has this ID. An answer with a message only says that the service failed to look. */
async function isAccountGone(userId: string): Promise<boolean> {
  const { success, message } = (await api.checkReceiverId(userId)).data;
  return !success && !message;
}

/**
 * Removes the user's account after a question and their password. Gives the function that begins with
 * the question, the props for `AccountDeleteDialog`, and whether the service is being asked.
 */
export function useAccountRemoval() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const { busy, start } = useTask();

  const remove = async (password: string) => {
    const otpKey = await makeOtpKey(userId);
    if (!otpKey) {
      showMessage(dispatch, 'otp-warning');
      return;
    }
    try {
      accepted(await api.deleteAccount(userId, token, otpKey, password));
    } catch (error) {
      // The account may have been removed although the answer got lost. Its session is over then too.
      const isRemoved = !isInputRefused(error) && (await isAccountGone(userId).catch(() => false));
      if (!isRemoved) {
        showRequestError(dispatch, error);
        return;
      }
    }
    try {
      await removeLocalData(dispatch);
    } catch (error) {
      logFailure('removing the data of a removed account', error);
    }
    reLoginApp(dispatch);
  };
  const [askPassword, dialog] = usePasswordPrompt((password) => start(() => remove(password)));

  const ask = () => {
    const close = () => hidePopup(dispatch);
    const confirm = () => {
      close();
      askPassword();
    };
    showPopup(dispatch, {
      title: t('deletion_account'),
      titleStyle: { color: colors.danger },
      titleIcon: trash,
      message: t('deletion_account_detail'),
      buttons: {
        cancel: { text: t('Cancel'), onPress: close },
        confirm: {
          text: t('Confirm'),
          style: { backgroundColor: colors.danger, borderColor: colors.danger },
          onPress: confirm,
        },
      },
    });
  };
  return { ask, dialog, busy };
}
