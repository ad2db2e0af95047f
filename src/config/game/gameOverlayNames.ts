/** The overlays in which users enter their phone number and the code sent to it. */
export const PHONE_VERIFY_OVERLAY = 'phoneVerifyOverlay';
export const PHONE_CODE_OVERLAY = 'phoneCodeOverlay';
