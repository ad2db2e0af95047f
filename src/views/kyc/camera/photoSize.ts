/** Photos larger than this are made smaller, except for the two sides of a card. */
const KYC_MAX_PHOTO_BYTES = 2_000_000;

/** The quality in percent that brings a photo down to the limit, or undefined if it is small enough. */
export function neededQuality(base64 = ''): number | undefined {
  const bytes = (3 * base64.length) / 4;
  return bytes > KYC_MAX_PHOTO_BYTES ? (KYC_MAX_PHOTO_BYTES / bytes) * 100 : undefined;
}
