import { serveStatic } from '@hono/node-server/serve-static';
import type { Hono } from 'hono';
import { DEMO_ACCOUNTS } from '../demo/credentials';
import { servePhoneFrame } from './phoneFrame/phoneFrame';

/** These names hold a hash of the file's content, so browsers may keep the files for good. */
const HASHED = /[.-][0-9a-f]{32}\./;

export function serveWebApp(app: Hono, folder: string): void {
  app.use('*', async (context, next) => {
    await next();
    const lasting = HASHED.test(context.req.path) && context.res.status === 200;
    context.header('Cache-Control', lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
  });
  servePhoneFrame(app, DEMO_ACCOUNTS);
  app.get('/app', (context) => context.redirect('/app/'));
  app.get(
    '/app/*',
    serveStatic({
      root: folder,
      rewriteRequestPath: (path) => path.slice('/app'.length),
    }),
  );
}
