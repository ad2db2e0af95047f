import { pushToken } from '@/platform/pushToken';

const NO_TOKEN = 'no-push-token';

/** By which messages reach this device; a fixed text where none can. */
export const getToken = async (): Promise<string> => (await pushToken()) ?? NO_TOKEN;
