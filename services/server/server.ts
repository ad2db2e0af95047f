import { serve } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import type { ServiceState } from '../state';
import type { Books } from './books';
import { outboxPage, post } from './outbox';
import { readBody } from './readBody';
import { Refusal } from './refusal';
import type { Operation, Service } from './service';
import { openTestControls } from './testControls';
import { openTries } from './tries';
import { serveWebApp } from './webApp';

const LONGEST_BODY = 256 * 1024;

export interface ServerOptions {
  services: readonly Service[];
  books: Books<ServiceState>;
  /** The folder of the browser build; without it only the services answer. */
  webFolder?: string;
  /** Lets a test set the clock and make services fail; never on for anybody else. */
  testControls?: boolean;
  /** What time it is for the services. */
  now: number;
  random?: () => number;
}

const refused = (context: Context, refusal: Refusal) =>
  context.json({ ...refusal.details, success: false, message: refusal.message }, refusal.status);

const tooLong = (context: Context) =>
  refused(context, new Refusal(413, 'The request is too long.'));

export function buildServer(options: ServerOptions): Hono {
  const { services, books, webFolder, testControls, random = Math.random } = options;
  const app = new Hono();
  const controls = openTestControls(options.now);
  const tries = openTries(controls.now);

  // The app checks the phone's clock by this header.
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

  const answer = async (context: Context, { route, run }: Operation) => {
    const body = readBody(await context.req.text(), route);
    const result = await books.change((draft) => {
      const now = controls.now();
      const said = run({
        body,
        parts: context.req.param(),
        books: draft,
        now,
        send: (message) => post(draft.outbox, { ...message, at: now }),
        tries,
        random,
      });
      // Written out at once, since a handler may answer with parts of the draft.
      return said instanceof Refusal ? said : JSON.stringify(said);
    });
    if (result instanceof Refusal) return refused(context, result);
    return context.body(result, 200, { 'Content-Type': 'application/json' });
  };

  for (const { at, operations, longestBody = LONGEST_BODY } of services) {
    const limit = bodyLimit({ maxSize: longestBody, onError: tooLong });
    for (const operation of operations) {
      // What needs no body can be asked for like a page.
      const methods = Object.keys(operation.route.fields).length ? ['POST'] : ['GET', 'POST'];
      app.on(methods, at + operation.route.path, limit, (context) => answer(context, operation));
    }
  }

  app.get('/outbox', (context) => context.html(outboxPage(books.read().outbox)));
  if (testControls) {
    controls.mount(app);
    app.get('/test/outbox', (context) => context.json(books.read().outbox));
  }
  app.all('/api/*', (context) => refused(context, new Refusal(404, 'Nothing answers here.')));
  if (webFolder) serveWebApp(app, webFolder);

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

/** Rejects when the port is taken. Port 0 takes a free one. */
export function listen(app: Hono, port: number, hostname = '127.0.0.1'): Promise<RunningServer> {
  return new Promise((resolve, reject) => {
    const server = serve({ fetch: app.fetch, port, hostname }, (address) =>
      resolve({
        origin: `http://localhost:${address.port}`,
        close: () =>
          new Promise((closed) => {
            server.close(() => closed());
            // Browsers hold connections open that they may never use.
            if ('closeAllConnections' in server) server.closeAllConnections();
          }),
      }),
    );
    server.on('error', reject);
  });
}
