/** The flags that open the two overlays of the phone number's verification. */
export const PHONE_VERIFY_OVERLAY = 'phoneVerifyOverlay';
export const PHONE_CODE_OVERLAY = 'phoneCodeOverlay';
