import { dirname, join } from 'node:path';
import { accountService } from './accounts/accountService';
import { mainService } from './accounts/mainService';
import { attendanceService } from './attendance/service';
import { clockService, reachabilityService } from './clock/service';
import { demoState } from './demo/state';
import { gameAltService, gameService } from './game/service';
import { openPhotoStore } from './kyc/photos';
import { kycService } from './kyc/service';
import { landService } from './land/service';
import { locationService } from './location/service';
import { migrate } from './migrations';
import { noticeService } from './notices/service';
import { phoneSignInService } from './phone/phoneSignIn';
import { profileService } from './profile/service';
import { referralService } from './referral/service';
import { buildServer, listen, type RunningServer } from './server/server';
import type { Service } from './server/service';
import { openStateStore } from './server/stateStore';
import { signInService } from './sign-in/service';
import { settingsService, versionService } from './start-up/service';
import type { ServiceState } from './state';
import { tokenizingService } from './tokenizing/service';
import { trelpingService } from './trelping/service';
import { dorvikService } from './wallet/dorvikService';
import { kindService } from './wallet/kindService';
import { sKovaService } from './wallet/sKovaService';

/** All services of the app. A new one is added here, and its data in state.ts. */
export const services: readonly Service[] = [
  mainService,
  accountService,
  profileService,
  signInService,
  attendanceService,
  referralService,
  noticeService,
  phoneSignInService,
  trelpingService,
  tokenizingService,
  kycService,
  sKovaService,
  dorvikService,
  kindService,
  gameService,
  gameAltService,
  landService,
  locationService,
  clockService,
  reachabilityService,
  settingsService,
  versionService,
];

export interface StartOptions {
  port: number;
  hostname?: string;
  /** The file with the services' data. Without it they begin with the demo accounts each time. */
  dataFile?: string;
  webFolder?: string;
  testControls?: boolean;
  /** The time at which the services' clock starts; the demo data is made to fit it. */
  now?: number;
  /** What the services have stored when they first start; the demo accounts unless told otherwise. */
  state?: ServiceState;
  /** Replaces `Math.random` in a test. */
  random?: () => number;
}

export async function startServices(options: StartOptions): Promise<RunningServer> {
  const { port, hostname, dataFile, now = Date.now(), state = demoState(now), ...rest } = options;
  const store = await openStateStore(state, dataFile);
  await store.update((stored) => migrate(stored, now));
  const photos = openPhotoStore(dataFile && join(dirname(dataFile), 'photos'));
  const app = buildServer({ hostname, services, store, photos, now, ...rest });
  const server = await listen(app, port, hostname);
  return {
    ...server,
    async close() {
      await server.close();
      await store.idle();
    },
  };
}
