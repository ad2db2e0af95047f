import type { HttpAnswer } from './contract/httpAnswer';
import type { AnswerOf, BodyOf, Done, Encryption, Fields, KeyFor, Route } from './contract/route';
import { gameEnvelope } from './game/gameEnvelope';
import { accepted, send } from './http';
import { keyHeader } from './idempotencyKey';
import { envelopeAlt, envelopeWithAppName } from './payloadCipher';

/** The land service encrypts its answers as well, so `landApi` has a way of its own to ask. */
type Askable<Answer> = Route<Fields, Answer, Exclude<Encryption, 'land'>>;

const envelopes = { main: envelopeWithAppName, alt: envelopeAlt, game: gameEnvelope };

/**
 * Encrypts the body as the route says, and sends it. Resolves with the whole answer, which the caller
 * has to check for `success`.
 */
export const askUnchecked = async <R extends Askable<unknown>>(
  base: string,
  { path, encryption }: R,
  body: BodyOf<R>,
  ...key: KeyFor<R>
): Promise<HttpAnswer<AnswerOf<R>>> =>
  send(
    base + path,
    encryption === 'plain' ? body : await envelopes[encryption](body),
    keyHeader(...key),
  );

/**
 * The usual way to send a request. Resolves with the answer's body if the service has done what it
 * was asked for, and rejects otherwise. `failureText(error)` then says why, for the user to read.
 *
 * It never retries: after a lost answer the service may have carried out the request. What costs something is an
 * order, for which `orders.ts` finds out, or all tries have the same idempotency key.
 */
export const ask = async <R extends Askable<Done>>(
  base: string,
  route: R,
  body: BodyOf<R>,
  ...key: KeyFor<R>
): Promise<AnswerOf<R>> => accepted(await askUnchecked(base, route, body, ...key));
