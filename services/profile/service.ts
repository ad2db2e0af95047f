import { profileRoutes } from '@/api/contract/profileRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { signedIn } from '../accounts/authentication';
import { setWitness } from '../referral/witness';
import { Refusal } from '../server/refusal';
import { on, type Service } from '../server/service';
import { profileOf, witnessOf } from '../sign-in/registration';
import { reissueKeys } from './keyReissue';

const saveSettings = on(profileRoutes.saveSettings, (call) => {
  const { notiAttendance, notiWitness } = call.body;
  Object.assign(signedIn(call).user, {
    attendanceNotices: notiAttendance,
    witnessNotices: notiWitness,
  });
  return { success: true };
});

const updateProfile = on(profileRoutes.updateProfile, (call) => {
  const account = signedIn(call);
  const fields = profileOf(call);
  if (account.user.profileUpdated) {
    // Idempotent: a phone that missed the answer sends the same profile again.
    const isSame = Object.entries(fields).every(
      ([name, value]) => Reflect.get(account.user, name) === value,
    );
    if (isSame) return { success: true };
    throw new Refusal(403, 'You have changed your information already.');
  }
  setWitness(account, witnessOf(call), call.now);
  Object.assign(account.user, fields, { profileUpdated: 1 });
  return { success: true };
});

export const profileService: Service = {
  at: SERVICE_PATHS.main,
  operations: [reissueKeys, saveSettings, updateProfile],
};
