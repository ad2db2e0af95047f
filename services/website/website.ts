import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import type { Hono } from 'hono';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { findAccount } from '../accounts/accounts';
import { setInvitationCookie } from '../referral/invitations';
import type { Accounts } from '../state';
import { invitationPage } from './invitationPage';

/** The page that tells what Velmora is. With a user's ID behind its address it is their invitation. */
export function serveWebsite(app: Hono, accounts: () => Accounts): void {
  const at = SERVICE_PATHS.website;
  const page = readFileSync(join(__dirname, 'page.html'), 'utf8');
  app.get(at, (context) => context.html(page));
  app.get(`${at}page.css`, serveStatic({ root: __dirname, path: 'page.css' }));
  app.get(`${at}:code`, (context) => {
    const account = findAccount(accounts(), context.req.param('code'));
    // Users without an ID share a code that belongs to nobody.
    if (!account) return context.redirect(at);
    setInvitationCookie(context, account.user.userId);
    return context.html(invitationPage(account.user.userId));
  });
}
