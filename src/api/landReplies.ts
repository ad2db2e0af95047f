import { type LandReply, REJECT_CODE } from './contract/landRecords';
import { RequestError } from './http';

/**
 * What the land service's answers mean. After the end of a session it refuses everything with one
 * code, but may still send the tiles that it was asked for.
 */

/** The session has ended: the user has to sign in again. */
export const isLandReplyRejected = ({ success, error }: LandReply<unknown>): boolean =>
  !success && error?.code === REJECT_CODE;

/**
 * The same error as other services' refusals lead to, so that the user is told in the same way. All codes but
 * the one for an ended session are HTTP statuses.
 */
export function landRefusal(reply: LandReply<unknown>): RequestError {
  const { code = 400, message = '' } = reply.error ?? {};
  const status = isLandReplyRejected(reply) ? 401 : code;
  return new RequestError('The land service refused', {
    status,
    data: { success: false, message },
  });
}
