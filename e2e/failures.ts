import type { Page, Route } from '@playwright/test';
import { cancelOrderRoute } from '@/api/contract/walletRoutes';
import { SERVICE_PATHS } from '@/config/servicePaths';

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
  'is caught by a network’s sign-in page': (route: Route) =>
    route.fulfill({ status: 403, contentType: 'text/html', body: '<html>Sign in</html>' }),
  'meets a service that is down': answer(503, 'Out of order.'),
  'is refused': answer(403, 'Not now.'),
  'is refused with the status of a success': answer(200, 'Not now.'),
};

/** Requests to this path wait until the returned function is called. */
export async function holdRequests(page: Page, path: string | RegExp, options?: { times: number }) {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  const hold = async (route: Route) => {
    await isReleased;
    await route.continue();
  };
  await page.route(path, hold, options);
  return release;
}

/** Nobody can tell what has become of an order without an answer, until the returned function is called. */
export async function hideOutcomes(page: Page) {
  const path = `**${SERVICE_PATHS.wallet}${cancelOrderRoute.path}`;
  await page.route(path, (route) => route.abort());
  return () => page.unroute(path);
}

export type Failure = keyof typeof FAILURES;
