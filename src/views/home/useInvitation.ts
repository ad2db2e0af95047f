import { useTask } from '@/components/useTask';
import { WEBSITE_URL } from '@/config/appConfig';
import { colors } from '@/config/theme';
import { logFailure } from '@/helpers/logFailure';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { shareText } from '@/platform/shareSheet';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { buildInviteMessage } from './inviteMessage';

/** Stands in an invitation of somebody without a code of their own. */
const COMMON_CODE = 'quandrel';

/** Gives the function that opens the share sheet with the user's invitation. */
export function useInvitation(): () => void {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const language = useAppSelector(({ setting }) => setting.language);
  const code = useAppSelector(({ account }) => account.userId) || COMMON_CODE;
  const { start } = useTask();

  const share = async () => {
    const { title, message } = buildInviteMessage(language, code, WEBSITE_URL.replace(/\/$/, ''));
    try {
      const { isCopied } = await shareText(message, title);
      if (isCopied) showMessage(dispatch, t('Copied'), colors.text);
    } catch (error) {
      logFailure('sharing the invitation', error);
      showMessage(dispatch, generalErrorText(t));
    }
  };
  return () => start(share);
}
