import type { Context } from 'hono';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import { REJECT_CODE } from '@/api/contract/landRecords';
import type { AnyRoute, Refused } from '@/api/contract/route';
import { LAND_PASSPHRASE } from '@/config/serviceSettings';
import { encryptWithKey } from '@/rules/passphraseCipher';
import type { Refusal } from './refusal';

/** How answers and refusals go out. The land service encrypts both and always has status 200. */

/** Says how long the text is, so that only long ones are compressed. */
const sendText = (
  context: Context,
  text: string,
  status: Refusal['status'] | 200 = 200,
  type = 'application/json',
) =>
  context.body(text, status, {
    'Content-Type': type,
    'Content-Length': String(Buffer.byteLength(text)),
  });

const encrypted = (context: Context, json: string) =>
  sendText(context, encryptWithKey(json, LAND_PASSPHRASE), 200, 'text/plain; charset=UTF-8');

export const answered = (context: Context, { encryption }: AnyRoute, json: string) =>
  encryption === 'land' ? encrypted(context, json) : sendText(context, json);

export const refusalAnswer = ({ status, message, details }: Refusal): HttpAnswer<Refused> => ({
  status,
  data: { ...details, success: false, message },
});

export function refused(context: Context, refusal: Refusal, route?: AnyRoute) {
  const { status, message } = refusal;
  if (route?.encryption === 'land') {
    const code = status === 401 ? REJECT_CODE : status;
    return encrypted(context, JSON.stringify({ success: false, error: { code, message } }));
  }
  return sendText(context, JSON.stringify(refusalAnswer(refusal).data), status);
}
