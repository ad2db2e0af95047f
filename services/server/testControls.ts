import type { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** An injected fault: a path answers late, by `delay` in ms, or fails with a status, or both. */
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
      /** Sets the clock to `now`, or moves it by `forward`. Both are in ms, and it goes on running. */
      app.post('/test/clock', async (context) => {
        const { now = Date.now() + shift, forward = 0 }: { now?: number; forward?: number } =
          await context.req.json();
        shift = now + forward - Date.now();
        return context.json({ success: true });
      });
      /** Takes `{ '/api/main/profile': { status: 503 } }`. All other paths work again. */
      app.post('/test/faults', async (context) => {
        faults = new Map(Object.entries(await context.req.json<Record<string, Fault>>()));
        return context.json({ success: true });
      });
    },
  };
}
