import type { AnimatedStyle, EasingCurve, Motion } from '@/platform/motion';

/** Fast at first, and slower towards the end. */
const easeOut: EasingCurve = [0.22, 1, 0.36, 1];

/** From this look to the usual one. */
const arriving = (from: AnimatedStyle, ms: number): Motion => ({
  steps: [{ from, to: {}, ms, easing: easeOut }],
});

const MEETING_MS = 800;

/** The player's card gives way, while the rival's comes in from the right. */
export const givingWay = arriving({ translateX: 100 }, MEETING_MS);
export const comingIn = arriving({ translateX: 200 }, MEETING_MS);
export const growing = arriving({ scale: 0.6, opacity: 0 }, MEETING_MS);

export const droppingIn = arriving({ translateY: -10, opacity: 0 }, 1000);
export const burstingOut = arriving({ scale: 0.8, opacity: 0 }, 600);

/** From one distance to another, as bars do. */
export const sliding = (from: number, to: number, ms: number): Motion => ({
  steps: [{ from: { translateX: from }, to: { translateX: to }, ms, easing: easeOut }],
});
