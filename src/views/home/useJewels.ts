import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { accepted } from '@/api/http';
import { userTokenApi } from '@/api/userTokenApi';
import { useFetched } from '@/components/useFetched';
import { KYC_JEWEL_MAX } from '@/config/luckyBoxRewards';
import type { Routes } from '@/config/routes';
import { logFailure } from '@/helpers/logFailure';
import { useTranslation } from '@/locales/useTranslation';
import icon0 from '@/static/images/ads/kycad/icon-0-jewel.png';
import icon1 from '@/static/images/ads/kycad/icon-1-jewel.png';
import icon2 from '@/static/images/ads/kycad/icon-2-jewel.png';
import icon3 from '@/static/images/ads/kycad/icon-3-jewel.png';
import icon4 from '@/static/images/ads/kycad/icon-4-jewel.png';
import icon5 from '@/static/images/ads/kycad/icon-5-jewel.png';
import { useAppDispatch, useAppSelector } from '@/store';
import { hidePopup, showPopup } from '@/store/feedback';
import { updateUser } from '@/store/user/storedUser';

const ICONS = [icon0, icon1, icon2, icon3, icon4, icon5];

/** Shown until the service has answered. */
const COUNT_AT_START = 3;

/** How many jewels the user has, and the popup that says what they are good for. */
export function useJewels(): { count: number; openJewelPopup: () => void } {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<Routes>>();
  const { userId = '', token = '', class: level = 0 } = useAppSelector((state) => state.account);
  const requestJewelCount = async () =>
    accepted(await userTokenApi.fetchKycAdCount(userId, token)).kycAdCount;
  const { answer = COUNT_AT_START } = useFetched('jewels', requestJewelCount, {
    keep: (kycAdCount) =>
      updateUser(dispatch, userId, { kycAdCount }).catch((error) =>
        logFailure('storing the number of jewels', error),
      ),
  });
  const count = Math.min(Math.max(answer, 0), KYC_JEWEL_MAX);

  const close = () => hidePopup(dispatch);
  const openVerification = () => {
    close();
    navigation.navigate('Kyc');
  };
  // Whoever has a class is verified already.
  const verify = { text: t('action-kyc'), onPress: openVerification, disabled: level !== 0 };
  // There are no advertisements yet with which to earn another jewel.
  const earnAnother = { text: t('earn-diamond'), onPress: null, disabled: true };

  const openJewelPopup = () => {
    const isComplete = count === KYC_JEWEL_MAX;
    showPopup(dispatch, {
      title: t(isComplete ? 'congratulation' : 'kyc-ad-popup-title'),
      icon: ICONS[count],
      message: t(isComplete ? 'full-jewels-collected' : 'kyc-ad-popup-message'),
      buttons: {
        cancel: { text: t('Cancel'), onPress: close },
        confirm: isComplete ? verify : earnAnother,
      },
    });
  };
  return { count, openJewelPopup };
}
