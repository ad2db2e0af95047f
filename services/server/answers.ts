import type { Context } from 'hono';
import { REJECT_CODE } from '@/api/contract/landRecords';
import type { AnyRoute } from '@/api/contract/route';
import { LAND_PASSPHRASE } from '@/config/serviceSettings';
import { encryptWithKey } from '@/rules/passphraseCipher';
import type { Refusal } from './refusal';

/** How answers and refusals go out. The land service encrypts both and always has status 200. */

const encrypted = (context: Context, json: string) =>
  context.text(encryptWithKey(json, LAND_PASSPHRASE));

export const answered = (context: Context, { encryption }: AnyRoute, json: string) =>
  encryption === 'land'
    ? encrypted(context, json)
    : context.body(json, 200, { 'Content-Type': 'application/json' });

export function refused(context: Context, refusal: Refusal, route?: AnyRoute) {
  const { status, message, details } = refusal;
  if (route?.encryption === 'land') {
    const code = status === 401 ? REJECT_CODE : status;
    return encrypted(context, JSON.stringify({ success: false, error: { code, message } }));
  }
  return context.json({ ...details, success: false, message }, status);
}
