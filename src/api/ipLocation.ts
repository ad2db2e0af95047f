import {
  DEFAULT_MAP_CENTER,
  IP_LOCATION_URL,
  IP_LOCATION_URL_ALT,
} from '@/config/landMapConstants';
import { logFailure } from '@/helpers/logFailure';
import { abortOnTimeout } from '@/helpers/time/timeout';
import type { IpLocation } from './contract/landRoutes';

/** The map waits for the answer before it shows the user's surroundings. */
const TIMEOUT_MS = 5_000;

/** Gives nothing for an answer without a body. */
async function lookUp(address: string): Promise<IpLocation | undefined> {
  const text = await abortOnTimeout(TIMEOUT_MS, async (signal) => {
    const answer = await fetch(address, { signal });
    if (!answer.ok) throw new Error(`Status ${answer.status}`);
    return answer.text();
  });
  return text ? JSON.parse(text) : undefined;
}

/** Geolocation by the phone's network address. Never rejects. */
export async function getIpLocation(): Promise<IpLocation> {
  try {
    const found = (await lookUp(IP_LOCATION_URL)) ?? (await lookUp(IP_LOCATION_URL_ALT));
    return found ? { longitude: found.longitude, latitude: found.latitude } : DEFAULT_MAP_CENTER;
  } catch (error) {
    logFailure('looking up the location', error);
    return DEFAULT_MAP_CENTER;
  }
}

/** The code of the country in which the phone seems to be. Rejects if no answer comes. */
export async function fetchIpCountry(): Promise<string | undefined> {
  const found = await lookUp(IP_LOCATION_URL);
  if (!found) throw new Error('The answer is empty');
  return found.countryCode;
}
