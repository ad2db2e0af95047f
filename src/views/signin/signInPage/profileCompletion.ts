import type { ProfileCompletionParams } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { i18n } from '@/locales/i18n';
import type { AppDispatch } from '@/store';
import { hidePopup, showPopup } from '@/store/feedback';

/** The registration pages get this when the account exists and only its profile is missing. */
export const PROFILE_COMPLETION_TYPE = 'profileCompletion';

interface Navigation {
  navigate(
    screen: 'RegistrationForm' | 'SecondTermsAgreementPage',
    params: ProfileCompletionParams,
  ): void;
}

/** Skips the terms if the user has agreed to them before. */
async function openProfileCompletion(
  navigation: Navigation,
  params: ProfileCompletionParams,
): Promise<void> {
  const agreed = await keyValueStore.get(STORAGE_KEYS.SECOND_TERMS_AGREED).catch(() => null);
  navigation.navigate(agreed ? 'RegistrationForm' : 'SecondTermsAgreementPage', params);
}

export function askForProfile(
  dispatch: AppDispatch,
  navigation: Navigation,
  params: ProfileCompletionParams,
): void {
  const { t } = i18n;
  showPopup(dispatch, {
    title: t('Notice'),
    message: t('update_info_another'),
    buttons: {
      confirm: {
        text: t('Confirm'),
        onPress: () => {
          hidePopup(dispatch);
          openProfileCompletion(navigation, params);
        },
      },
      cancel: { text: t('Cancel'), onPress: () => hidePopup(dispatch) },
    },
  });
}
