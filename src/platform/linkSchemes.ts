const ALLOWED = new Set(['http:', 'https:', 'mailto:', 'market:', 'tel:']);

/** Links also come from documents and from services. Only those with an allowed scheme may be opened. */
export function isOpenable(address: string): boolean {
  const scheme = /^[a-z][a-z\d+.-]*:/i.exec(address)?.[0];
  return scheme !== undefined && ALLOWED.has(scheme.toLowerCase());
}
