import { createHash } from 'node:crypto';
import { serialize } from 'node:v8';

/** The phone waits half as long for an answer to begin, so no duplicate comes later. */
const KEPT_MS = 60_000;

interface SentRequest {
  /** The idempotency key. */
  key: string;
  path: string;
  body: object;
}

/**
 * A phone sends a request again by itself when the connection breaks before the answer. `runOnce` carries it
 * out once, and the duplicate gets the same outcome, even while the first one is still running. That is kept
 * in memory for a short time, and only if the request has changed something.
 */
export function createRunOnce<Outcome extends { hasChanged: boolean }>() {
  const outcomes = new Map<string, Promise<Outcome>>();
  return (request: SentRequest, run: () => Promise<Outcome>): Promise<Outcome> => {
    // The body is part of it, so nobody gets another user's answer by using the same key. Hashed, since it
    // may hold a password or photos.
    const id = createHash('sha256').update(serialize(request)).digest('hex');
    const earlier = outcomes.get(id);
    if (earlier) return earlier;
    const outcome = run();
    outcomes.set(id, outcome);
    const forget = () => {
      outcomes.delete(id);
    };
    outcome.then(({ hasChanged }) => {
      if (hasChanged) setTimeout(forget, KEPT_MS).unref();
      else forget();
    }, forget);
    return outcome;
  };
}
