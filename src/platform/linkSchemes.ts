const OPENED = new Set(['http:', 'https:', 'mailto:', 'market:', 'tel:']);

/**
 * Links also come from documents and from services. Only these kinds may be opened outside the app.
 */
export function isOpenable(address: string): boolean {
  const scheme = /^[a-z][a-z\d+.-]*:/i.exec(address)?.[0];
  return scheme !== undefined && OPENED.has(scheme.toLowerCase());
}
