/*
 * Lists a user's Trelpings and takes requests for new ones. A request merely appends an entry that
 * is processing and has no amount yet; the job for it pays or fails it later. Until then further
 * requests get the same entry back.
 */
import { trelpingRoutes } from '@/api/contract/trelpingRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { mayRequestTrelping, nextTrelpingAt } from '@/rules/trelping';
import { signedIn } from '../accounts/authentication';
import { Refusal } from '../server/refusal';
import { on, type Service } from '../server/service';
import { newTrelping } from './trelpings';

const list = on(trelpingRoutes.list, (call) => {
  const { offset, count } = call.body;
  const own = call.state.trelpings[signedIn(call).user.userId] ?? [];
  // Stored oldest first, answered newest first, on a copy.
  return { success: true, data: own.toReversed().slice(offset, offset + count) };
});

/** Idempotent: a phone that missed the answer asks again, and gets the Trelping that is under way. */
const request = on(trelpingRoutes.request, (call) => {
  const { user } = signedIn(call);
  if (!mayRequestTrelping(user)) throw new Refusal(403, 'Please verify your identity first.');
  const { userId } = user;
  call.state.trelpings[userId] ??= [];
  const own = call.state.trelpings[userId];
  let last = own.at(-1);
  // A new entry is made when there is none yet or the last one is finished, be it paid or failed.
  if (!last?.processing) {
    // Without a next time the 0 lets the request through.
    if (last && (nextTrelpingAt(last) ?? 0) > call.now) {
      throw new Refusal(409, 'It is too early for the next Trelping.');
    }
    // Numbers run on from the last entry: the first is 1, and after 9 comes 10.
    last = newTrelping((last?.munber ?? 0) + 1, call.now);
    own.push(last);
  }
  const { munber, createdTimestamp } = last;
  return { success: true, data: { munber, createdTimestamp } };
});

export const trelpingService: Service = {
  at: SERVICE_PATHS.main,
  operations: [list, request],
};
