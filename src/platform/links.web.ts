import { isOpenable } from './linkSchemes';

/**
 * Opens a web page in a new tab. The system decides how to open other links, such as mail
 * addresses.
 */
export async function openLink(address: string): Promise<boolean> {
  if (!isOpenable(address)) return false;
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.assign(address);
  return true;
}
