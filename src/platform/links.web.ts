import { isOpenable } from './linkSchemes';

/** Opens a page beside the app, and hands every other link to the system. */
export async function openLink(address: string): Promise<boolean> {
  if (!isOpenable(address)) return false;
  if (/^https?:/i.test(address)) window.open(address, '_blank', 'noopener');
  else window.location.assign(address);
  return true;
}
