import { GAME_APP_CODE, GAME_PAYLOAD_PASSPHRASE } from '@/config/serviceSettings';
import { encryptWithKey } from '@/rules/passphraseCipher';
import type { EncryptedEnvelope } from '../contract/route';
import type { SessionFields } from '../contract/session';

/** Encrypts a body for the game's service. */
export const gameEnvelope = <Body extends object>(body: Body): EncryptedEnvelope<Body> => ({
  app: GAME_APP_CODE,
  data: encryptWithKey(JSON.stringify(body), GAME_PAYLOAD_PASSPHRASE),
});

/** For requests that only say who asks. Nothing else of the session is sent. */
export const sessionEnvelope = ({
  userId,
  token,
}: SessionFields): EncryptedEnvelope<SessionFields> => gameEnvelope({ userId, token });
