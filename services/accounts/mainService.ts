import { mainRoutes } from '@/api/contract/accountRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { classOf } from '../attendance/attendance';
import { lbKovaHistory } from '../land/service';
import { phoneNumbers } from '../phone/phoneNumbers';
import { on, type Service } from '../server/service';
import { accountInfo } from './accountInfo';
import { checkPrivateKey, signedIn } from './authentication';

/** Gives no session: whoever wants one signs in by the key, and then the user's phone is told that its own has ended. */
const profile = on(mainRoutes.profile, ({ body, state }) => {
  const { user } = checkPrivateKey({ state }, body.userId, body.privateKey);
  return { success: true, data: { ...user, email: user.email ?? null } };
});

const info = on(mainRoutes.accountInfo, (call) => ({
  success: true,
  data: accountInfo(signedIn(call), call.state),
}));

const jewelCount = on(mainRoutes.jewelCount, (call) => ({
  success: true,
  kycAdCount: signedIn(call).user.kycAdCount ?? 0,
}));

const classIndex = on(mainRoutes.classIndex, (call) => {
  const { index } = classOf(signedIn(call), call);
  return { success: true, index };
});

const userClass = on(mainRoutes.userClass, (call) => ({
  success: true,
  data: classOf(signedIn(call), call),
}));

export const mainService: Service = {
  at: SERVICE_PATHS.main,
  operations: [profile, info, jewelCount, classIndex, userClass, lbKovaHistory, ...phoneNumbers],
};
