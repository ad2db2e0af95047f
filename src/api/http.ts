import { followServiceDate } from '@/helpers/time/serviceClock';
import { abortOnTimeout } from '@/helpers/time/timeout';
import { type HttpAnswer, isOwnAnswer, type RequestFailure } from './contract/httpAnswer';
import {
  type Done,
  type Encryption,
  type Fields,
  IDEMPOTENCY_KEY,
  type Refused,
  type Route,
  type Sent,
} from './contract/route';
import { keyHeader, newIdempotencyKey } from './idempotencyKey';
import { postForm, postText } from './transport';

type Refusal = HttpAnswer<Refused>;

/**
 * The error of every failed request. Errors end up in logs, so this one doesn't hold the request's
 * body, and it keeps the answer in a private field, which isn't printed with it.
 */
export class RequestError extends Error implements RequestFailure {
  readonly #response?: Refusal;

  constructor(message: string, response?: Refusal) {
    super(message);
    this.#response = response;
  }

  get response(): Refusal | undefined {
    return this.#response;
  }
}

/** The session that the request belongs to has ended, and with it the screen that waited for the answer. */
export class EndedSessionError extends RequestError {}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const NOTHING: Refused = { success: false, message: '' };

/**
 * How long it may be silent before the request counts as lost. There is no limit for the whole of it: on a slow
 * line, photos and long answers take minutes.
 */
const MAX_SILENCE = 30_000;

/**
 * Bytes count as sent once the phone's own buffer has taken them, and that holds up to 2 MB. From there they may
 * leave at 10 KB a second, which nobody is told of. So after so many bytes the silence may be longer.
 */
const silenceAfter = (sent: number) => MAX_SILENCE + Math.min(sent, 2_000_000) / 10;

/** Goes up with the end of each session, so that the answers to its requests can be told apart. */
let sessionNumber = 0;

/** For requests that don't go out through this file: if it has changed, their answer comes too late. */
export const currentSession = (): number => sessionNumber;

/**
 * Call this when a session ends. Its pending requests then fail as if no answer had come. Otherwise their
 * answers would be stored as the next user's, or end the next session. Only `postForApp` goes on.
 */
export function cancelPendingRequests(): void {
  sessionNumber += 1;
}

interface Sending {
  headers?: Record<string, string>;
  body?: string | FormData;
  /** The answer counts for every user of the phone. */
  isForApp?: boolean;
}

interface TextAnswer extends HttpAnswer<string> {
  /** By the phone's clock. */
  askedAt: number;
}

/** Only the services know what time it is for them. A router's clock may be years behind. */
function followClock(said: unknown, { headers, askedAt }: TextAnswer): void {
  if (isOwnAnswer(said)) followServiceDate(Date.parse(headers?.get('date') ?? ''), askedAt);
}

async function fetchText(
  address: string,
  { body, isForApp, ...content }: Sending,
): Promise<TextAnswer> {
  const askedIn = sessionNumber;
  const isOver = () => !isForApp && askedIn !== sessionNumber;
  // Android sends a request again by itself when the connection breaks before the answer. By a key of its own,
  // the service can tell that from another press.
  const headers = { [IDEMPOTENCY_KEY]: newIdempotencyKey(), ...content.headers };
  const askedAt = Date.now();
  const atOnce = typeof body === 'string' ? body.length : 0;
  const answer = await abortOnTimeout(silenceAfter(atOnce), (signal, extend) => {
    const onProgress = (sent: number) => extend(silenceAfter(sent));
    const transport = { headers, signal, onProgress };
    return body instanceof FormData
      ? postForm(address, body, transport)
      : postText(address, body, transport);
  }).catch(() => {
    if (isOver()) throw new EndedSessionError(`No answer from ${address}`);
    throw new RequestError(`No answer from ${address}`);
  });
  if (isOver()) throw new EndedSessionError(`An answer from ${address} for an ended session`);

  const { status } = answer;
  const dated = { ...answer, askedAt };
  if (status >= 200 && status <= 299) return dated;
  const said = parsed(answer.data);
  followClock(said, dated);
  const refused = isOwnAnswer(said)
    ? { data: { ...NOTHING, ...said, success: false as const } }
    : { data: NOTHING, isForeign: true };
  throw new RequestError(`${address} answered ${status}`, { ...answer, ...refused });
}

function read<Answer>(answer: TextAnswer, address: string): HttpAnswer<Answer> {
  const data = parsed(answer.data);
  followClock(data, answer);
  // A network's own sign-in page, for example, answers with status 200 and HTML.
  if (typeof data !== 'object' || data === null) {
    throw new RequestError(`No answer from ${address}, but something else`);
  }
  return { ...answer, data: data as Answer };
}

const inJson = (body?: object, headers?: Record<string, string>): Sending => ({
  headers: body && { ...headers, 'Content-Type': 'application/json' },
  body: JSON.stringify(body),
});

/** Resolves with the answer's text for a status from 200 to 299. */
export const sendForText = (
  address: string,
  ...content: Parameters<typeof inJson>
): Promise<TextAnswer> => fetchText(address, inJson(...content));

/** Resolves with the whole answer for a status from 200 to 299. */
export const send = async <Answer>(
  address: string,
  ...content: Parameters<typeof inJson>
): Promise<HttpAnswer<Answer>> => read(await sendForText(address, ...content), address);

/** Sends a user's files. What proves who the user is travels in the headers. */
export async function sendFiles<Answer>(
  address: string,
  headers: Record<string, string>,
  form: FormData,
): Promise<HttpAnswer<Answer>> {
  return read(await fetchText(address, { headers, body: form }), address);
}

/** The answer's body. An answer with `success` false is a refusal too, whatever its status. */
export function accepted<Body extends Done>({ status, data }: HttpAnswer<Body>): Body {
  if (data.success) return data;
  throw new RequestError('The service refused', {
    ...{ status, isForeign: !isOwnAnswer(data) },
    data: { ...NOTHING, ...data, success: false },
  });
}

/**
 * Sends a body that is finished: already encrypted, if the route says so. Resolves with the whole answer,
 * which the caller has to check for `success`. Most callers need `ask` instead.
 */
export const post = <F extends Fields, Answer, E extends Encryption>(
  base: string,
  { path }: Route<F, Answer, E>,
  body: Sent<F, E>,
  idempotencyKey?: string,
): Promise<HttpAnswer<Answer>> => send(base + path, body, keyHeader(idempotencyKey));

/** Asks for something that is the same for every user, such as the app's settings. */
export async function postForApp<F extends Fields, Answer>(
  base: string,
  { path }: Route<F, Answer, 'plain'>,
  body: Sent<F, 'plain'>,
): Promise<HttpAnswer<Answer>> {
  const address = base + path;
  return read(await fetchText(address, { ...inJson(body), isForApp: true }), address);
}

/**
 * A request that takes its finished body. By `isOrder` the type check keeps orders from workers that don't ask for a lost
 * answer.
 */
export const requestTo = <F extends Fields, Answer, E extends Encryption, Mark>(
  base: string,
  route: Route<F, Answer, E> & { isOrder?: Mark },
) =>
  Object.assign(
    (body: Sent<F, E>, idempotencyKey?: string) => post(base, route, body, idempotencyKey),
    { isOrder: route.isOrder },
  );
