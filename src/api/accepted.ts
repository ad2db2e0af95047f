import type { HttpAnswer } from './contract/outcome';
import type { Done } from './contract/route';
import { RequestError } from './http';

/** The answer's body; one that reports a failure is a refusal, whatever its status. */
export function accepted<Body extends Done>({ status, data }: HttpAnswer<Body>): Body {
  if (data.success) return data;
  const message = data.message ?? '';
  throw new RequestError('The service refused', { status, data: { success: false, message } });
}
