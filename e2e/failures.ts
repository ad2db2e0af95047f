import type { Route } from '@playwright/test';

const answer = (status: number, message: string) => (route: Route) =>
  route.fulfill({ status, json: { success: false, message } });

/** Every way in which a request can fail. */
export const FAILURES = {
  'is answered late': async (route: Route) => {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    await route.continue();
  },
  'gets no answer': (route: Route) => route.abort(),
  'is carried out, but its answer is lost': async (route: Route) => {
    await route.fetch();
    await route.abort();
  },
  'meets a service that is down': answer(503, 'Out of order.'),
  'is refused': answer(403, 'Not now.'),
  'is refused with the status of a success': answer(200, 'Not now.'),
};

export type Failure = keyof typeof FAILURES;
