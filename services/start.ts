import { accountService } from './accounts/accountService';
import { mainService } from './accounts/mainService';
import { attendanceService } from './attendance/service';
import { clockService, reachabilityService } from './clock/service';
import { gameAltService, gameService } from './game/service';
import { kycService } from './kyc/service';
import { noticeService } from './notices/service';
import { referralService } from './referral/service';
import { openBooks } from './server/books';
import { buildServer, listen, type RunningServer } from './server/server';
import type { Service } from './server/service';
import { signInService } from './sign-in/service';
import { settingsService, versionService } from './start-up/service';
import { initialState } from './state';
import { dorvikService } from './wallet/dorvikService';
import { kindService } from './wallet/kindService';
import { sKovaService } from './wallet/sKovaService';

/** Every service of the app: a new one adds its line here and its data in state.ts. */
export const services: readonly Service[] = [
  mainService,
  accountService,
  signInService,
  attendanceService,
  referralService,
  noticeService,
  kycService,
  sKovaService,
  dorvikService,
  kindService,
  gameService,
  gameAltService,
  clockService,
  reachabilityService,
  settingsService,
  versionService,
];

export interface StartOptions {
  port: number;
  hostname?: string;
  /** Where the services keep their data; without it they start afresh each time. */
  dataFile?: string;
  webFolder?: string;
  testControls?: boolean;
  /** What time it is for the services, and for the data that they start with. */
  now?: number;
  /** Where the services' chance comes from. */
  random?: () => number;
}

export async function startServices(options: StartOptions): Promise<RunningServer> {
  const { port, hostname, dataFile, now = Date.now(), ...rest } = options;
  const books = await openBooks(initialState(now), dataFile);
  return listen(buildServer({ services, books, now, ...rest }), port, hostname);
}
