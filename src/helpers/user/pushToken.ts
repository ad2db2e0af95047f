import { pushToken } from '@/platform/pushToken';

const NO_TOKEN = 'no-push-token';

/** The services send push messages to this token. A phone that gets no token has a fixed text. */
export const getToken = async (): Promise<string> => (await pushToken()) ?? NO_TOKEN;
