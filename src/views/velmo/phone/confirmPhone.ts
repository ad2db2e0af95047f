import type { Store } from 'redux';
import { submitPhoneIdToken } from '@/api/phoneOtpApi';
import { confirmCode, getIdToken } from '@/api/smsCodeAuth';
import type { RootState } from '@/store';
import type { PhoneCodeNavData } from '@/store/game/overlays';
import { refreshProfile } from '@/store/user/profile';
import { updateUser } from '@/store/user/storedUser';

/**
 * Proves with the code that the number is the user's, and tells our service. False when nobody says
 * why it failed; rejects with the error of a request.
 */
export async function confirmPhone(
  { getState, dispatch }: Store<RootState>,
  { verificationId, formatPhoneNumber, countryCode }: PhoneCodeNavData,
  code: string,
): Promise<boolean> {
  const { userId = '', token = '' } = getState().account;
  const confirmed = await confirmCode(verificationId, code, formatPhoneNumber);
  if (!confirmed.success) {
    if (confirmed.throwErr) throw confirmed.throwErr;
    return false;
  }
  const idToken = await getIdToken();
  const answer = await submitPhoneIdToken(userId, token, formatPhoneNumber, countryCode, idToken);
  if (!answer) {
    // If only the answer was lost, the profile says that the number is confirmed.
    await refreshProfile(dispatch, { userId, token }, undefined);
    return getState().account.phoneAuth === true;
  }
  await updateUser(dispatch, userId, { phoneAuth: true });
  return true;
}
