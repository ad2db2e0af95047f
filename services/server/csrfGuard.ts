import { addressesOfThisMachine } from './networkGuard';

/**
 * Guards our pages against other sites: against clickjacking (by the headers), cross-site request forgery
 * (by `isCrossSiteRequest`) and DNS rebinding, where a site makes its own name lead to this machine, so
 * that the browser takes our pages for that site's own (by `isLocalHost`).
 */

export const PAGE_HEADERS = {
  'Content-Security-Policy': "frame-ancestors 'self'",
  // The browser's database engine only starts on a page with both of these.
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'require-corp',
  'Cross-Origin-Resource-Policy': 'same-origin',
  'X-Content-Type-Options': 'nosniff',
  // With `no-referrer`, browsers would hide the `Origin` of our own forms too.
  'Referrer-Policy': 'same-origin',
};

/** An Android emulator calls the machine that it runs on 10.0.2.2. */
const LOCAL_HOSTS = ['localhost', '127.0.0.1', '[::1]', '10.0.2.2'];

export const UNKNOWN_HOST = 'Nothing answers at this address. Try http://localhost instead.';

/**
 * Whether a request's `Host` means this machine. Its addresses in the network count only if the
 * setting HOST, given as `listensAt`, lets other machines reach the services.
 */
export function isLocalHost(host = '', listensAt?: string): boolean {
  if (!URL.canParse(`http://${host}`)) return false;
  const { hostname } = new URL(`http://${host}`);
  if (LOCAL_HOSTS.includes(hostname)) return true;
  if (!listensAt) return false;
  const address = hostname.replace(/^\[|\]$/g, '');
  return [listensAt.toLowerCase(), ...addressesOfThisMachine()].includes(address);
}

export const OTHER_SITE = 'Another site sent this.';

/**
 * Whether a page of another site sent this, such as a form, which can send to any address. When somebody
 * follows a link from there to our pages, there is no `Origin`.
 */
export const isCrossSiteRequest = (host = '', origin?: string): boolean =>
  origin !== undefined && !(URL.canParse(origin) && new URL(origin).host === host);
