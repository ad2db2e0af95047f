import type { gameRoutes } from '@/api/contract/gameRoutes';
import type { HttpAnswer } from '@/api/contract/httpAnswer';
import type { SentTo } from '@/api/contract/route';
import { accepted, RequestError } from '@/api/http';
import { listenToOrders, placeOrder } from '@/api/orders';
import type { GameOrder, Orders } from '@/api/orderTypes';
import type { GameResult } from '../gameResults';
import { gameWorkerWithOneReport, type Refusal } from './gameRequestWorker';

type Routes = typeof gameRoutes;
type Answer<Name extends GameOrder> = HttpAnswer<Orders[Name]['answer']>;

/**
 * A worker for requests that cost something or change the player: each is an order. It waits until the outcome is known,
 * or nobody can tell it for now. Then the player is told of the missing connection, and of the outcome once it is known.
 */
export const orderWorker = <Name extends GameOrder>(
  kind: Name,
  what: string,
  request: (sent: SentTo<Routes[Name]>, idempotencyKey: string) => Promise<Answer<Name>>,
  report: (answer: Answer<Name> | Refusal) => GameResult,
  refused?: (refusal: Refusal) => GameResult,
) =>
  gameWorkerWithOneReport(
    function* order(sent: SentTo<Routes[Name]>): Generator<unknown, Answer<Name>> {
      let stop = () => {};
      const outcome = new Promise<Answer<Name>>((resolve, reject) => {
        const send = async (key: string) => {
          // Not before it is sent: while another order is open, the worker of that one listens.
          stop = listenToOrders(kind, (_, { answer, error = new RequestError('No answer') }) => {
            if (answer) resolve({ status: 200, data: answer });
            else reject(error);
            return true;
          });
          return accepted(await request(sent, key));
        };
        placeOrder({ kind, what, details: undefined }, send).then(
          // The player sees what the last press has brought, as if this one had.
          (last) => last && resolve({ status: 200, data: last }),
          reject,
        );
      });
      try {
        return yield outcome;
      } finally {
        // From now on, also after a sign-out, the player hears of it in another way.
        stop();
      }
    },
    report,
    refused,
  );
