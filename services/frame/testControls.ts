/*
 * Keeps a movable clock and a table of faults, which the app asks at each request and tests change
 * over HTTP. Both live in the closure, so each call of `openTestControls` starts with the real
 * time and no faults. Until `mount` is called there are no routes to change them.
 */
import type { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Outbox } from './outbox';

/** How a path misbehaves: late by so many ms, failing with a status, or both. */
export interface Fault {
  delay?: number;
  status?: ContentfulStatusCode;
}

interface Controls {
  now(): number;
  /**
   * Looks up the exact path, without patterns.
   */
  faultOf(path: string): Fault | undefined;
  mount(app: Hono, outbox: Outbox): void;
}

export function openTestControls(): Controls {
  let shift = 0;
  let faults: Record<string, Fault> = {};
  return {
    now: () => Date.now() + shift,
    faultOf: (path) => faults[path],
    mount(app, outbox) {
      app.post('/test/clock', async (context) => {
        const { now }: { now: number } = await context.req.json();
        // Stores the distance, not the time, so the clock keeps running: set to 5000 when the real
        // one shows 2000, it shows 6000 a second later.
        shift = now - Date.now();
        return context.json({ success: true });
      });
      app.post('/test/faults', async (context) => {
        // Replaces the whole table, so an empty object ends all faults.
        faults = await context.req.json();
        return context.json({ success: true });
      });
      app.get('/test/outbox', (context) => context.json(outbox.messages()));
    },
  };
}
