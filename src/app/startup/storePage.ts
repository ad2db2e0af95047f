const ANDROID_BUNDLE_ID = 'app.velmora';

/** Where the phone's store offers the newest version. */
export const STORE_PAGE = `market://details?id=${ANDROID_BUNDLE_ID}`;
