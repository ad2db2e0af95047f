import { packageName } from '@/platform/buildConfiguration';

/** Where the phone's store offers the newest version. */
export const STORE_PAGE = `market://details?id=${packageName}`;
