import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Hono } from 'hono';
import { colors, fontFamily, fontWeight } from '@/config/theme';

const STATIC = join(__dirname, '../../../src/static');
const PAGE = join(__dirname, 'page.html');

const variables = Object.entries(colors).map(([name, value]) => `--${name}: ${value};`);
const fontFaces = [fontWeight.regular, fontWeight.strong].map(
  (weight) => `@font-face {
  font-family: ${fontFamily}; font-weight: ${weight}; font-display: swap;
  src: url("/static/fonts/${fontFamily}-${weight}.ttf");
}`,
);

/** The app's colours and font, for all pages of the services. */
const THEME = [`:root { ${variables.join(' ')} }`, ...fontFaces].join('\n');

interface ListedAccount {
  userId: string;
  password: string;
  /** What there is to see with this account. */
  shows: string;
}

const row = ({ userId, password, shows }: ListedAccount) =>
  `<tbody><tr><td>${userId}</td><td>${password}</td></tr>
<tr><td colspan="2">${shows}</td></tr></tbody>`;

/** The first page: the app in a phone and, where the window has room for them, who can sign in. */
export function servePhoneFrame(app: Hono, accounts: readonly ListedAccount[]): void {
  const page = readFileSync(PAGE, 'utf8').replace(
    '<!-- accounts -->',
    accounts.map(row).join('\n'),
  );
  app.get('/', (context) => context.html(page));
  app.get('/frame/theme.css', (context) => {
    context.header('Content-Type', 'text/css');
    return context.body(THEME);
  });
  app.get('/frame/page.css', serveStatic({ root: __dirname, path: 'page.css' }));
  app.get('/frame/page.js', serveStatic({ root: __dirname, path: 'page.js' }));
  app.get(
    '/static/*',
    serveStatic({ root: STATIC, rewriteRequestPath: (path) => path.slice('/static'.length) }),
  );
}
