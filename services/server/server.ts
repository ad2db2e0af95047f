import { serve } from '@hono/node-server';
import { getConnInfo } from '@hono/node-server/conninfo';
import { type Context, Hono } from 'hono';
import { compress } from 'hono/compress';
import { IDEMPOTENCY_KEY } from '@/api/contract/route';
import { createJobRunner } from '../jobs';
import { openPhotoStore, type PhotoStore } from '../kyc/photos';
import { readInvitation } from '../referral/invitations';
import type { ServiceState } from '../state';
import { serveWebsite } from '../website/website';
import { answered, refused } from './answers';
import {
  isCrossSiteRequest,
  isLocalHost,
  OTHER_SITE,
  PAGE_HEADERS,
  UNKNOWN_HOST,
} from './csrfGuard';
import { createRunOnce } from './duplicateRequests';
import { carryOutOrder, shortKey } from './orders';
import { addMessage, serveOutbox } from './outbox';
import { createRateLimit } from './rateLimit';
import { readBody } from './readBody';
import { Refusal } from './refusal';
import type { Call, Operation, Service } from './service';
import type { StateStore, Updated } from './stateStore';
import { openTestControls } from './testControls';
import { serveWebApp } from './webApp';

interface ServerOptions {
  /** The setting HOST: where it is set, other machines can reach the services too. */
  hostname?: string;
  services: readonly Service[];
  store: StateStore<ServiceState>;
  photos?: PhotoStore;
  /** The folder of the browser build. Without it there are services, but no app. */
  webFolder?: string;
  /** Opens `/test/…`, by which tests set the clock and make services fail. */
  testControls?: boolean;
  /** The time at which the services' clock starts. */
  now: number;
  random?: () => number;
}

/** What has come of a request: the answer as JSON, or a refusal. */
type Outcome = Updated<string | Refusal>;

/** Thrown and returned refusals are answered in the same way. */
function refusalIn(error: unknown): Outcome {
  if (error instanceof Refusal) return { result: error, hasChanged: false };
  throw error;
}

export function buildServer(options: ServerOptions): Hono {
  const {
    hostname,
    services,
    store,
    photos = openPhotoStore(),
    webFolder,
    testControls,
    random = Math.random,
  } = options;
  const app: Hono = new Hono();
  const controls = openTestControls(options.now);
  const rateLimitOf = createRateLimit(controls.now);
  const runOnce = createRunOnce<Outcome>();
  const runDueJobs = createJobRunner(store);

  app.use(async (context, next) => {
    const { host } = new URL(context.req.url);
    if (!isLocalHost(host, hostname)) throw new Refusal(403, UNKNOWN_HOST);
    if (isCrossSiteRequest(host, context.req.header('Origin'))) throw new Refusal(403, OTHER_SITE);
    await next();
    for (const [name, value] of Object.entries(PAGE_HEADERS)) context.header(name, value);
  });
  // A long history, or the app itself, takes a quarter of the time on a slow line.
  app.use(compress());
  // The app compares the phone's clock with the date of these answers.
  app.use('/api/*', async (context, next) => {
    await next();
    context.header('Cache-Control', 'no-store');
    context.header('Date', new Date(controls.now()).toUTCString());
  });
  app.use('/api/*', async (context, next) => {
    const { delay = 0, status } = controls.faultOf(context.req.path) ?? {};
    if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
    return status ? context.json({ success: false, message: 'Out of order.' }, status) : next();
  });

  const carryOut = async (
    context: Context,
    operation: Operation,
    body: Call['body'],
  ): Promise<Outcome> => {
    const { path } = context.req;
    const key = shortKey(context.req.header(IDEMPOTENCY_KEY) ?? '');
    const rateLimit = rateLimitOf(getConnInfo(context).remote.address ?? '');
    const update = async <Result>(step: (call: Call) => Result) => {
      await runDueJobs(controls.now());
      return store.update((draft) => {
        const now = controls.now();
        return step({
          body,
          parts: context.req.param(),
          state: draft,
          photos,
          now,
          send: (message) => addMessage(draft.outbox, { ...message, at: now }),
          rateLimit,
          invitation: readInvitation(context),
          random,
        });
      });
    };
    const run = () =>
      update((call) => {
        const said = operation.run(call);
        // Turned into text here: an answer may hold parts of the draft, which ends with this call.
        return said instanceof Refusal ? said : JSON.stringify(said);
      });
    if (!key) return run();
    return operation.route.isOrder
      ? carryOutOrder(update, operation, { key, path })
      : runOnce({ key, path, body }, run);
  };

  const answer = async (context: Context, operation: Operation) => {
    const { route } = operation;
    const body = await readBody(context.req.raw, route, store.read().accounts);
    const { result } = await carryOut(context, operation, body).catch(refusalIn);
    if (result instanceof Refusal) return refused(context, result, route);
    return answered(context, route, result);
  };

  for (const { at, operations } of services) {
    for (const operation of operations) {
      // A route without fields can be opened in the browser too.
      const methods = Object.keys(operation.route.fields).length ? ['POST'] : ['GET', 'POST'];
      app.on(methods, at + (operation.folder ?? '') + operation.route.path, (context) =>
        answer(context, operation),
      );
    }
  }

  serveOutbox(app, { store, photos, now: controls.now });
  if (testControls) {
    controls.mount(app);
    app.get('/test/outbox', (context) => context.json(store.read().outbox));
  }
  app.all('/api/*', (context) => refused(context, new Refusal(404, 'Nothing answers here.')));
  if (webFolder) {
    serveWebApp(app, webFolder);
    serveWebsite(app, () => store.read().accounts);
  }

  app.onError((error, context) => {
    if (error instanceof Refusal) return refused(context, error);
    console.error(`${context.req.path} failed:`, error);
    return context.json({ success: false, message: 'The service has failed.' }, 500);
  });
  return app;
}

export interface RunningServer {
  origin: string;
  close(): Promise<void>;
}

/** Port 0 stands for any free port. Rejects when the port is taken. */
export function listen(app: Hono, port: number, hostname = '127.0.0.1'): Promise<RunningServer> {
  return new Promise((resolve, reject) => {
    // Photos may take as long as they need on a slow line. Node would end a request after five minutes.
    // Without that limit it would also wait for headers for ever.
    const serverOptions = { requestTimeout: 0, headersTimeout: 60_000 };
    const server = serve({ fetch: app.fetch, port, hostname, serverOptions }, (address) =>
      resolve({
        origin: `http://localhost:${address.port}`,
        close: () =>
          new Promise((closed) => {
            server.close(() => closed());
            // Browsers keep connections open for later, and the server would wait for them.
            if ('closeAllConnections' in server) server.closeAllConnections();
          }),
      }),
    );
    server.on('error', reject);
  });
}
