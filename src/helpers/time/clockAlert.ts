import { i18n } from '@/locales/i18n';
import { showBlockingAlert } from '@/platform/alert';
import { closeApp } from '@/platform/closeApp';

/** Says that the phone's clock is wrong. Its button closes the app. */
export const showClockAlert = (): void =>
  showBlockingAlert({
    title: i18n.t('Notice'),
    message: i18n.t('Plz_check_time'),
    button: { text: i18n.t('Ok'), onPress: closeApp },
  });
