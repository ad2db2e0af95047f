/*
 * Builds the HTTP app in which the services run, and starts it on a port. A POST passes the fault
 * and size checks, has its body read against its route, and then runs as one change of the books,
 * so its answer goes out only after that change is complete. Services refuse by returning or
 * throwing a `Refusal`; both give the same kind of answer, but only a returned one keeps the
 * changes. The outbox and the clock are created once per app and shared by its operations.
 */
import { serve } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { SERVICE_PATHS } from '@/config/servicePaths';
import type { ServiceState } from '../state';
import type { Books } from './books';
import { type Outbox, openOutbox, outboxPage } from './outbox';
import { readBody } from './readBody';
import { type Operation, Refusal, type Service } from './service';
import { openTestControls } from './testControls';
import { serveWebApp } from './webApp';

/**
 * In bytes, so 1,048,576.
 */
const BODY_LIMIT = 1024 * 1024;

export interface FrameOptions {
  services: readonly Service[];
  books: Books<ServiceState>;
  /** The folder of the browser build; without it only the services answer. */
  webFolder?: string;
  /** Lets a test set the clock and make services fail; never on for anybody else. */
  testControls?: boolean;
}

const refused = (context: Context, refusal: Refusal) =>
  context.json({ ...refusal.details, success: false, message: refusal.message }, refusal.status);

export function buildFrame({ services, books, webFolder, testControls }: FrameOptions): Hono {
  const app = new Hono();
  const outbox: Outbox = openOutbox();
  const controls = openTestControls();

  // Browsers read the time of an answer only when it is exposed; the app checks the phone's clock by it.
  app.use('/api/*', async (context, next) => {
    // Faults come first, so a failing path never reaches its service. One with only a delay goes
    // on to the normal answer afterwards. Unless the controls are mounted below, nothing can set a
    // fault and the clock is the real one.
    const fault = controls.faultOf(context.req.path);
    if (fault?.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
    if (fault?.status)
      return context.json({ success: false, message: 'Out of order.' }, fault.status);
    await next();
    context.header('Cache-Control', 'no-store');
    context.header('Date', new Date(controls.now()).toUTCString());
  });
  app.use(
    '/api/*',
    bodyLimit({
      maxSize: BODY_LIMIT,
      onError: (context) => refused(context, new Refusal(413, 'The request is too long.')),
    }),
  );

  const answer = async (context: Context, { route, run }: Operation) => {
    // The body is awaited before the change begins, because `run` has to finish synchronously: the
    // draft is closed as soon as it returns.
    const body = readBody(await context.req.text(), route);
    const result = await books.change((draft) =>
      run({ body, books: draft, now: controls.now(), outbox }),
    );
    return result instanceof Refusal ? refused(context, result) : context.json(result as object);
  };

  for (const { name, operations } of services) {
    for (const operation of operations) {
      // Only POST is registered, so other methods on a path under /api fall through to the 404
      // below.
      app.post(SERVICE_PATHS[name] + operation.route.path, (context) => answer(context, operation));
    }
  }

  app.get('/outbox', (context) => context.html(outboxPage(outbox.messages())));
  if (testControls) controls.mount(app, outbox);
  // Has to stay behind the services, since handlers are tried in the order of registration and
  // this one would answer in their place.
  app.all('/api/*', (context) => refused(context, new Refusal(404, 'Nothing answers here.')));
  if (webFolder) serveWebApp(app, webFolder);

  // Thrown refusals end up here with their own status. For other errors the caller learns no
  // details; those go to the log.
  app.onError((error, context) => {
    if (error instanceof Refusal) return refused(context, error);
    console.error(`${context.req.path} failed:`, error);
    return context.json({ success: false, message: 'The service has failed.' }, 500);
  });
  return app;
}

export interface RunningFrame {
  origin: string;
  close(): Promise<void>;
}

/** Rejects when the port is taken. Port 0 takes a free one. */
export function listen(app: Hono, port: number, hostname = '127.0.0.1'): Promise<RunningFrame> {
  return new Promise((resolve, reject) => {
    // The callback runs once the server listens, so `address.port` is the real port even when 0
    // was asked for.
    const server = serve({ fetch: app.fetch, port, hostname }, (address) =>
      resolve({
        origin: `http://localhost:${address.port}`,
        close: () => new Promise((closed) => server.close(() => closed())),
      }),
    );
    // After the promise has resolved, a later error changes nothing in it.
    server.on('error', reject);
  });
}
