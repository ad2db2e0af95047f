import { GAME_APP_CODE, GAME_PAYLOAD_PASSPHRASE } from '@/config/serviceSettings';
import { encryptWithKey } from '@/rules/passphraseCipher';
import type { EncryptedEnvelope } from '../contract/route';

/** Encrypts a body for the game's service. */
export const gameEnvelope = <Body extends object>(body: Body): EncryptedEnvelope<Body> => ({
  app: GAME_APP_CODE,
  data: encryptWithKey(JSON.stringify(body), GAME_PAYLOAD_PASSPHRASE),
});
