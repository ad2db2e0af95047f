import { pushToken } from '@/platform/pushToken';

const NO_TOKEN = 'no-push-token';

/** The services send push messages to this token. Phones that can't get any give a fixed text. */
export const getToken = async (): Promise<string> => (await pushToken()) ?? NO_TOKEN;
