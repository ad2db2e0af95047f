import { useState } from 'react';
import { answerOf, isInputRefused, isSessionOver } from '@/api/failures';
import { phoneErrorText, submitPhoneNumber } from '@/api/phoneOtpApi';
import { sendCode } from '@/api/smsCodeAuth';
import { useTask } from '@/components/useTask';
import { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import { internationalNumber } from '@/rules/phoneNumber';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';
import { gameActions } from '@/store/game/gameActions';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';

/** The phone number that the user types, and the request that has a code sent to it. */
export function usePhoneVerification() {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  const [typed, setTyped] = useState('');
  const [countryCode, setCountryCode] = useState('KR');
  /** The service would refuse this number again. */
  const [refused, setRefused] = useState<string>();
  const { busy, start } = useTask();
  const number = internationalNumber(typed, countryCode);

  const send = async () => {
    if (!number) return;
    const registered = await submitPhoneNumber(userId, token, number, countryCode);
    if ('error' in registered) return fail(number, registered.error);
    const sent = await sendCode(number);
    if (!sent.success) return fail(number, sent.throwErr);
    const { verificationId } = sent;
    dispatch(
      gameActions.showScreen({
        name: PHONE_CODE_OVERLAY,
        data: { verificationId, formatPhoneNumber: number, countryCode },
        close: PHONE_VERIFY_OVERLAY,
      }),
    );
  };

  const fail = (phone: string, error: unknown) => {
    const { isForeign = true, status } = answerOf(error) ?? {};
    // Who has had too many codes reads when there are more. The other words of a service aren't meant for users.
    if (isForeign || isSessionOver(error) || status === 429) showRequestError(dispatch, error);
    else showMessage(dispatch, phoneErrorText(error));
    if (isInputRefused(error)) setRefused(phone);
  };

  return {
    close: () => dispatch(gameActions.closeScreen({ name: PHONE_VERIFY_OVERLAY })),
    phone: {
      number: typed,
      onChangeNumber: setTyped,
      country: countryCode,
      onChangeCountry: setCountryCode,
    },
    submit: {
      onPress: () => start(send),
      ready: number !== undefined && number !== refused,
      busy,
    },
  };
}
