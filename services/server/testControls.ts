import type { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** How a path misbehaves: late by so many ms, failing with a status, or both. */
export interface Fault {
  delay?: number;
  status?: ContentfulStatusCode;
}

interface Controls {
  now(): number;
  faultOf(path: string): Fault | undefined;
  mount(app: Hono): void;
}

export function openTestControls(start: number): Controls {
  let shift = start - Date.now();
  let faults = new Map<string, Fault>();
  return {
    now: () => Date.now() + shift,
    faultOf: (path) => faults.get(path),
    mount(app) {
      app.post('/test/clock', async (context) => {
        const { now }: { now: number } = await context.req.json();
        shift = now - Date.now();
        return context.json({ success: true });
      });
      /** `{ '/api/main/profile': { status: 503 } }`; the faults before it end. */
      app.post('/test/faults', async (context) => {
        faults = new Map(Object.entries(await context.req.json<Record<string, Fault>>()));
        return context.json({ success: true });
      });
    },
  };
}
