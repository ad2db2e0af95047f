import type { ProfileCompletionParams } from '@/config/routes';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { hidePopup, showPopup } from '@/helpers/feedback';
import { keyValueStore } from '@/helpers/keyValueStore';
import { i18n } from '@/locales/i18n';
import type { AppDispatch } from '@/store';

/** Marks the road on which a registered user completes the profile. */
export const PROFILE_COMPLETION_TYPE = 'profileCompletion';

interface Road {
  navigate(
    screen: 'RegistrationForm' | 'SecondTermsAgreementPage',
    params: ProfileCompletionParams,
  ): void;
}

/** Whoever has agreed to the terms goes on to the form. */
async function openProfileCompletion(road: Road, params: ProfileCompletionParams): Promise<void> {
  const agreed = await keyValueStore.get(STORAGE_KEYS.SECOND_TERMS_AGREED).catch(() => null);
  road.navigate(agreed ? 'RegistrationForm' : 'SecondTermsAgreementPage', params);
}

export function askForProfile(
  dispatch: AppDispatch,
  road: Road,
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
          openProfileCompletion(road, params);
        },
      },
      cancel: { text: t('Cancel'), onPress: () => hidePopup(dispatch) },
    },
  });
}
