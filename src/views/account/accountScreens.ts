import { lazyScreen } from '@/components/lazyScreen';

/** The account's pages that belong to several navigators: for signing in, the game and the profile. */

export const EmailEntryScreen = lazyScreen(() => import('./emailEntry/EmailEntryScreen'));
export const EmailCodeScreen = lazyScreen(() => import('./emailCode/EmailCodeScreen'));
export const EmailDoneScreen = lazyScreen(() => import('./emailDone/EmailDoneScreen'));
export const KeyDisplayPage = lazyScreen(() => import('./keys/KeyDisplayPage'));
