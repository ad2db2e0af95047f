import { parseBody } from 'hono/utils/body';
import type { AnyRoute, Encryption } from '@/api/contract/route';
import {
  APP_CODE,
  APP_CODE_ALT,
  GAME_APP_CODE,
  GAME_PAYLOAD_PASSPHRASE,
  LAND_PASSPHRASE,
  PAYLOAD_PASSPHRASE,
  PAYLOAD_PASSPHRASE_ALT,
} from '@/config/serviceSettings';
import { decryptWithKey } from '@/rules/passphraseCipher';
import { findAccount } from '../accounts/accounts';
import { isSessionOf, sessionEnded } from '../accounts/authentication';
import { MAX_FORM_BYTES } from '../kyc/photos';
import type { Accounts } from '../state';
import { Refusal } from './refusal';

const MAX_BODY_BYTES = 256 * 1024;
/** Much of it is stored. The longest that the app sends is the phone's token for push messages. */
const MAX_TEXT_LENGTH = 1000;

/** The app's own bodies hold lists at most. Thousands of levels would overflow the stack of the code that reads them. */
const MAX_DEPTH = 10;

type Body = Record<string, unknown>;

const isRecord = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isDeeper = (value: unknown, depth: number): boolean =>
  typeof value === 'object' &&
  value !== null &&
  (depth === 0 || Object.values(value).some((inner) => isDeeper(inner, depth - 1)));

const isText = (value: unknown) => typeof value === 'string' && value.length <= MAX_TEXT_LENGTH;

const IS_KIND: Record<string, (value: unknown) => boolean> = {
  text: isText,
  number: (value) => typeof value === 'number' && Number.isFinite(value),
  flag: (value) => typeof value === 'boolean',
  list: Array.isArray,
  textOrNull: (value) => value === null || isText(value),
  numberOrNull: (value) => value === null || typeof value === 'number',
  file: (value) => value instanceof Uint8Array,
};

const PAIRS: Record<Exclude<Encryption, 'plain' | 'land'>, { app: string; passphrase: string }> = {
  main: { app: APP_CODE, passphrase: PAYLOAD_PASSPHRASE },
  alt: { app: APP_CODE_ALT, passphrase: PAYLOAD_PASSPHRASE_ALT },
  game: { app: GAME_APP_CODE, passphrase: GAME_PAYLOAD_PASSPHRASE },
};

function parsed(text: string): Body {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new Refusal(400, 'The request is no JSON.');
  }
  if (!isRecord(value)) throw new Refusal(400, 'The request is no JSON object.');
  if (isDeeper(value, MAX_DEPTH)) throw new Refusal(400, 'The request is nested too deeply.');
  return value;
}

function deciphered(data: unknown, passphrase: string): Body {
  if (typeof data !== 'string') throw new Refusal(400, 'The request holds no data.');
  let text: string;
  try {
    text = decryptWithKey(data, passphrase);
  } catch {
    throw new Refusal(400, 'The request could not be deciphered.');
  }
  return parsed(text);
}

function opened(envelope: Body, encryption: Encryption): Body {
  if (encryption === 'plain') return envelope;
  if (encryption === 'land') return deciphered(envelope.key, LAND_PASSPHRASE);
  const { app, passphrase } = PAIRS[encryption];
  if (envelope.app !== app) throw new Refusal(400, 'The request names another app.');
  return deciphered(envelope.data, passphrase);
}

/**
 * Reads a request that is too long to its end as well, but keeps nothing of it. If the server
 * stopped earlier, the connection would close and the browser's next request would fail.
 */
async function readWhole(
  { body }: Request,
  maxBytes: number,
  refusal = new Refusal(413, 'The request is too long.'),
): Promise<Blob> {
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  let length = 0;
  try {
    for await (const chunk of body ?? []) {
      length += chunk.length;
      if (length <= maxBytes) chunks.push(chunk);
    }
  } catch {
    throw new Refusal(400, 'The connection broke before the request had arrived.');
  }
  if (length > maxBytes) throw refusal;
  return new Blob(chunks);
}

/**
 * A form holds files alone. The other fields travel as headers, so the session is known before the files, which are
 * long: nothing is kept of what a stranger sends.
 */
async function readForm(request: Request, { fields }: AnyRoute, accounts: Accounts): Promise<Body> {
  const { url, headers } = request;
  const account = findAccount(accounts, headers.get('userId') ?? '');
  const content = isSessionOf(account, headers.get('token') ?? '')
    ? await readWhole(request, MAX_FORM_BYTES)
    : await readWhole(request, 0, sessionEnded());
  const form = await parseBody(new Request(url, { method: 'POST', headers, body: content })).catch(
    () => {
      throw new Refusal(400, 'The request is no form.');
    },
  );
  const body: Body = {};
  for (const name of Object.keys(fields)) {
    const sent = form[name];
    body[name] =
      sent instanceof File
        ? new Uint8Array(await sent.arrayBuffer())
        : (headers.get(name) ?? undefined);
  }
  return body;
}

const takesFiles = ({ fields }: AnyRoute) =>
  Object.values(fields).some((kind) => kind.startsWith('file'));

/** Opens the envelope, if there is one, and refuses a body that lacks a field of the route. */
export async function readBody(
  request: Request,
  route: AnyRoute,
  accounts: Accounts,
): Promise<Body> {
  const readText = async () => (await readWhole(request, MAX_BODY_BYTES)).text();
  const body = takesFiles(route)
    ? await readForm(request, route, accounts)
    : opened(parsed((await readText()) || '{}'), route.encryption);
  for (const [name, kind] of Object.entries(route.fields)) {
    const value = body[name];
    const missing = value === undefined;
    if (missing && kind.endsWith('?')) continue;
    if (missing) throw new Refusal(400, `The request lacks "${name}".`);
    if (!IS_KIND[kind.replace('?', '')]?.(value)) {
      throw new Refusal(400, `"${name}" has a wrong form.`);
    }
  }
  return body;
}
