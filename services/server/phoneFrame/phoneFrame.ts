import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Hono } from 'hono';
import { colors } from '@/config/theme';

const STATIC = join(__dirname, '../../../src/static');

const variables = Object.entries(colors).map(([name, value]) => `--${name}: ${value};`);

/** The first page: the app in a phone, on windows wide enough to hold one. */
export function servePhoneFrame(app: Hono): void {
  app.get('/', serveStatic({ root: __dirname, path: 'page.html' }));
  app.get('/frame/theme.css', (context) => {
    context.header('Content-Type', 'text/css');
    return context.body(`:root { ${variables.join(' ')} }`);
  });
  app.get('/frame/page.css', serveStatic({ root: __dirname, path: 'page.css' }));
  app.get('/frame/page.js', serveStatic({ root: __dirname, path: 'page.js' }));
  app.get(
    '/static/*',
    serveStatic({ root: STATIC, rewriteRequestPath: (path) => path.slice('/static'.length) }),
  );
}
