import { serveStatic } from '@hono/node-server/serve-static';
import type { Hono } from 'hono';
import { DEMO_ACCOUNTS } from '../demo/people';
import { servePhoneFrame } from './phoneFrame/phoneFrame';

/** The database engine of the browser needs an isolated page. */
export const PAGE_HEADERS = {
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'require-corp',
  'Cross-Origin-Resource-Policy': 'same-origin',
  'X-Content-Type-Options': 'nosniff',
  'Referrer-Policy': 'no-referrer',
};

/** Files whose name holds a hash of their content never change. */
const HASHED = /[.-][0-9a-f]{32}\./;

export function serveWebApp(app: Hono, folder: string): void {
  app.use('*', async (context, next) => {
    await next();
    for (const [name, value] of Object.entries(PAGE_HEADERS)) context.header(name, value);
    const lasting = HASHED.test(context.req.path) && context.res.status === 200;
    context.header('Cache-Control', lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
  });
  servePhoneFrame(app, DEMO_ACCOUNTS);
  app.get('/app', (context) => context.redirect('/app/'));
  app.get(
    '/app/*',
    serveStatic({ root: folder, rewriteRequestPath: (path) => path.slice('/app'.length) }),
  );
}
