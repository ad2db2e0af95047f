const OPENED = new Set(['http:', 'https:', 'mailto:', 'market:', 'tel:']);

/** Documents and services name links too: nothing but these kinds may leave the app. */
export function isOpenable(address: string): boolean {
  const scheme = /^[a-z][a-z\d+.-]*:/i.exec(address)?.[0];
  return scheme !== undefined && OPENED.has(scheme.toLowerCase());
}
