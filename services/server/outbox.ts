import { getConnInfo } from '@hono/node-server/conninfo';
import type { Hono } from 'hono';
import { completeRequests, pendingRequests } from '../jobs';
import type { PhotoStore } from '../kyc/photos';
import { applicants, decide, REFUSAL_REASONS } from '../kyc/verifications';
import type { Message, ServiceState } from '../state';
import { isThisMachine, ONLY_THIS_MACHINE } from './networkGuard';
import { Refusal } from './refusal';
import type { StateStore } from './stateStore';

const KEPT = 50;

/** Messages never leave this machine. The last ones show at `/outbox`, the newest first. */
export function addMessage(outbox: Message[], message: Message): void {
  outbox.unshift(message);
  outbox.splice(KEPT);
}

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const row = (message: Message) =>
  `<article><h2>${escaped(message.subject)}</h2>
<p class="to">${message.kind} to ${escaped(message.to)}, ${new Date(message.at).toISOString()}</p>
<p>${escaped(message.text)}</p></article>`;

/** Trelpings, for example, take half a minute. Whoever tries them out needn't wait. */
const waiting = (count: number) =>
  count > 0
    ? `<form method="post" action="/outbox/carry-out"><button>Carry out ${count} waiting ${count > 1 ? 'requests' : 'request'} now</button></form>`
    : '';

const reasons = REFUSAL_REASONS.map(
  (reason, at) => `<option value="${at + 1}">${reason}</option>`,
).join('');

/** Whoever tries out the identity verification also decides on it. */
const application = (userId: string) =>
  `<form method="post" action="/outbox/decide"><article><h2>${escaped(userId)} waits for the identity verification</h2>
<input type="hidden" name="userId" value="${escaped(userId)}">
<p><button name="verdict" value="accept">Accept ${escaped(userId)}</button></p>
<p class="choice"><button name="verdict" value="refuse" class="other">Refuse ${escaped(userId)}</button>
<select name="reason" aria-label="Reason">${reasons}</select></p></article></form>`;

const outboxPage = (state: ServiceState): string => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Messages sent by the local services</title>
<link rel="stylesheet" href="/frame/theme.css">
<style>
body { margin: 0 auto; max-width: 40rem; padding: 1.5rem; background: var(--ground); color: var(--text); font: 16px/1.5 Outfit, system-ui, sans-serif; }
article { overflow-wrap: anywhere; background: var(--card); border-radius: 18px; padding: 1rem 1.25rem; margin: 1rem 0; }
button { font: inherit; padding: 0.75rem 1.25rem; border: 0; border-radius: 14px; background: var(--action); color: var(--onAction); cursor: pointer; }
select { font: inherit; padding: 0.7rem; border: 1px solid var(--line); border-radius: 14px; background: var(--raised); color: var(--text); max-width: 100%; }
.choice { display: flex; flex-wrap: wrap; gap: 0.5rem; }
.other { background: none; color: var(--action); box-shadow: inset 0 0 0 1px var(--action); }
h1, h2 { font-weight: 600; } h1 { font-size: 25px; } h2 { font-size: 18px; margin: 0; } .to { color: var(--quiet); margin: 0; }
</style>
<h1>Messages sent by the local services</h1>
${waiting(pendingRequests(state).length)}
${applicants(state).map(application).join('\n')}
${state.outbox.length ? state.outbox.map(row).join('\n') : '<p>None so far. Mails and text messages appear here.</p>'}
</html>`;

interface OutboxNeeds {
  store: StateStore<ServiceState>;
  photos: PhotoStore;
  now(): number;
}

/**
 * The page itself, and what its buttons do. It shows the codes for new passwords, so nobody else in the network
 * gets it.
 */
export function serveOutbox(app: Hono, { store, photos, now }: OutboxNeeds): void {
  app.use('/outbox/*', async (context, next) => {
    if (!isThisMachine(getConnInfo(context).remote.address)) {
      throw new Refusal(403, ONLY_THIS_MACHINE);
    }
    await next();
  });
  app.get('/outbox', (context) => context.html(outboxPage(store.read())));
  app.post('/outbox/carry-out', async (context) => {
    await completeRequests(store, now());
    return context.redirect('/outbox', 303);
  });
  app.post('/outbox/decide', async (context) => {
    const { userId, verdict, reason } = await context.req.parseBody();
    await store.update((draft) => {
      const applicant = applicants(draft).find((one) => one === userId);
      if (!applicant) return;
      const at = now();
      const mail = decide(draft, applicant, at, verdict === 'accept' ? undefined : Number(reason));
      if (mail) addMessage(draft.outbox, { ...mail, at });
      photos.remove(applicant);
    });
    return context.redirect('/outbox', 303);
  });
}
