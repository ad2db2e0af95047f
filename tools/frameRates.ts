import type { Browser, CDPSession, Page } from '@playwright/test';
import { skipGreetings } from '../e2e/flow';
import { signInAs } from '../e2e/people';
import { startServices } from '../services/start';
import { UserError } from './run';
import { APP_BUILD } from './webBuild';

export const PHONE = { width: 390, height: 844 };

/** Four times slower than this machine. */
export const throttleCpu = (devtools: CDPSession): Promise<unknown> =>
  devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });

/** A phone's screen shows up to 60 frames a second. */
const FRAME_MS = 1000 / 60;
const FRAMES = 'disabled-by-default-devtools.timeline.frame';

interface TraceEvent {
  name: string;
  /** In microseconds. For `BeginFrame`, the moment of the screen's refresh. */
  ts: number;
  args: { frameSeqId?: number };
}

/** How long each frame stayed on the screen, in ms. */
function timesOfFrames(events: readonly TraceEvent[]): number[] {
  const begun = new Map<number | undefined, number>();
  const drawn: number[] = [];
  for (const { name, ts, args } of events) {
    if (name === 'BeginFrame') begun.set(args.frameSeqId, ts / 1000);
  }
  for (const { name, args } of events) {
    const time = begun.get(args.frameSeqId);
    if (name === 'DrawFrame' && time !== undefined) drawn.push(time);
  }
  drawn.sort((a, b) => a - b);
  return drawn.slice(1).map((time, at) => time - (drawn[at] ?? time));
}

interface Smoothness {
  /** The share of frames that were still on the screen when the next one was due, from 0 to 1. */
  late: number;
  /** The longest that a frame stayed on the screen, in ms. */
  longest: number;
  /** What the page needs of the processor for each frame, in ms. Other work on this machine changes that least. */
  work: number;
}

/** How long the page has used the processor so far, in ms. */
async function busyTime(devtools: CDPSession): Promise<number> {
  const { metrics } = await devtools.send('Performance.getMetrics');
  return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0);
}

/**
 * Measures what reaches the screen, whether script moves it or the browser by itself. Something has to
 * move for the whole time: a picture that stands still counts as one long frame.
 */
async function smoothness(
  browser: Browser,
  page: Page,
  devtools: CDPSession,
  whileMoving: () => Promise<unknown>,
): Promise<Smoothness> {
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await browser.startTracing(page, { categories: [FRAMES] });
  const before = await busyTime(devtools);
  await whileMoving();
  const busy = (await busyTime(devtools)) - before;
  const trace: { traceEvents: TraceEvent[] } = JSON.parse(String(await browser.stopTracing()));
  const times = timesOfFrames(trace.traceEvents);
  if (!times.length) throw new UserError('Nothing has moved on the screen.');
  return {
    late: times.filter((time) => time > 1.5 * FRAME_MS).length / times.length,
    longest: Math.max(...times),
    work: busy / times.length,
  };
}

export interface Movement {
  /** Leads from the game's first page to the screen. */
  open: (page: Page) => Promise<unknown>;
  /** Sets the screen in motion. */
  start?: (page: Page, origin: string) => Promise<unknown>;
  /** Keeps it moving, or waits while it moves without a rest. */
  whileMoving: (page: Page) => Promise<unknown>;
}

/** How smoothly a screen of the signed-in app moves on a slow processor. */
export async function measureSmoothness(
  browser: Browser,
  { open, start, whileMoving }: Movement,
): Promise<Smoothness> {
  const services = await startServices({
    port: 0,
    webFolder: APP_BUILD.folder,
    testControls: true,
  });
  const context = await browser.newContext({ viewport: PHONE, hasTouch: true });
  const page = await context.newPage();
  await skipGreetings(page);
  await signInAs(page, services.origin, 'alice');
  await open(page);
  const devtools = await context.newCDPSession(page);
  await throttleCpu(devtools);
  await start?.(page, services.origin);
  const measured = await smoothness(browser, page, devtools, () => whileMoving(page));
  await context.close();
  await services.close();
  return measured;
}
