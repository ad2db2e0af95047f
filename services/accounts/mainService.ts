import { mainRoutes } from '@/api/contract/accountRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { classOf } from '../attendance/attendance';
import { lbKovaHistory } from '../land/service';
import { phoneNumbers } from '../phone/phoneNumbers';
import { on, type Service } from '../server/service';
import { accountInfo } from './accountInfo';
import { startSession, userRecord } from './accounts';
import { checkPrivateKey, signedIn } from './authentication';

/** The private key is as good as a password, so it also starts a session if there is none. */
const profile = on(mainRoutes.profile, ({ body, state }) => {
  const account = checkPrivateKey({ state }, body.userId, body.privateKey);
  const session = account.session ?? startSession(account);
  return { success: true, data: userRecord(account, session) };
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
