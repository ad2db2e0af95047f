import type { AnimatedStyle, EasingCurve, Motion } from '@/platform/motion';
import type { GameMetrics } from '@/views/velmo/components/gameLayout';
import { LANDING_MS } from './spinReducer';

/** The sizes of the reel, and its animations. They run smoothly also while the app is busy. */

/** The reel takes half of the phone's width, and on a low one less, so that its button has room. */
export const reelSize = ({ width, heightW }: GameMetrics): number =>
  Math.min(width / 2, heightW / 4);

/** It is drawn in this size and then scaled, so that it can go on turning while a phone is unfolded. */
export const WINDOW = 180;
/** A cell is square. */
export const CELL = WINDOW / 2;

/** One turn of all 20 cells takes 500 ms. */
const CELL_MS = 25;

const LAUNCH_CELLS = 4;
const LAUNCH_MS = 400;
const RUN_OUT_CELLS = 9;
/** The reel nearly stops on the cell before the prize, and then clicks on. */
const LAST_GAP = 0.5 + 20 / CELL;
const HOLD_MS = 100;
const RUN_OUT_MS = LANDING_MS - HOLD_MS;
const SETTLE_MS = 300;

/** How many cells the strip repeats before its first and after its last one. */
export const CELLS_BEFORE = RUN_OUT_CELLS + 1;
export const CELLS_AFTER = LAUNCH_CELLS + 1;

/** The picture of the rushing reel is this many cells high, and is drawn twice. */
export const RUSH_CELLS = 8;

const windUp: EasingCurve = [0.6, -0.28, 0.74, 0.05];
const runOut: EasingCurve = [0.15, 0.55, 0.35, 1];
const click: EasingCurve = [0.34, 1.56, 0.64, 1];
const easeOut: EasingCurve = [0.22, 1, 0.36, 1];

/** Where the strip stands when this cell, counted from 0, is in the middle of the reel. */
const at = (cell: number): AnimatedStyle => ({ translateY: -cell * CELL });

const launch = (cell: number): Motion => ({
  steps: [{ from: at(cell), to: at(cell + LAUNCH_CELLS), ms: LAUNCH_MS, easing: windUp }],
});

const land = (cell: number): Motion => {
  const last = at(cell - LAST_GAP);
  return {
    steps: [
      { from: at(cell - RUN_OUT_CELLS), to: last, ms: RUN_OUT_MS, easing: runOut },
      { from: last, to: last, ms: HOLD_MS },
      { from: last, to: at(cell), ms: SETTLE_MS, easing: click },
    ],
  };
};

/** The rush covers the strip at full speed, when the eye can't make out single cells. */
const rushComes: Motion = {
  steps: [
    { from: { opacity: 0 }, to: { opacity: 0 }, ms: LAUNCH_MS / 2 },
    { from: { opacity: 0 }, to: { opacity: 1 }, ms: LAUNCH_MS / 2 },
  ],
};
const rushGoes: Motion = {
  steps: [{ from: { opacity: 1 }, to: { opacity: 0 }, ms: RUN_OUT_MS / 3 }],
};

export const rushing: Motion = {
  repeats: { from: at(0), to: at(RUSH_CELLS), ms: RUSH_CELLS * CELL_MS },
};

interface ReelMotion {
  strip: Motion;
  rush: Motion;
}

export const launchFrom = (cell: number): ReelMotion => ({ strip: launch(cell), rush: rushComes });
export const landOn = (cell: number): ReelMotion => ({ strip: land(cell), rush: rushGoes });

/** The prize swells once when the reel has come to rest. */
export const swelling: Motion = {
  steps: [
    { from: {}, to: {}, ms: SETTLE_MS },
    { from: {}, to: { scale: 1.06 }, ms: 125, easing: easeOut },
    { from: { scale: 1.06 }, to: {}, ms: 125, easing: easeOut },
  ],
};

/** The light of a jackpot comes once the prize has swollen, and stays until the next spin. */
export const shining: Motion = {
  steps: [
    { from: { opacity: 0 }, to: { opacity: 0 }, ms: SETTLE_MS },
    { from: { opacity: 0, scale: 0.7 }, to: {}, ms: 500, easing: easeOut },
  ],
};

/** The result drops into the ribbon when the reel has clicked onto the prize. */
export const dropping: Motion = {
  steps: [
    { from: { opacity: 0 }, to: { opacity: 0 }, ms: SETTLE_MS / 2 },
    { from: { translateY: -10, opacity: 0 }, to: {}, ms: 350, easing: easeOut },
  ],
};
