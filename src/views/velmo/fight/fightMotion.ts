import type { AnimatedStyle, EasingCurve, Motion } from '@/platform/motion';

/** Fast at first, and slower towards the end. */
const easeOut: EasingCurve = [0.22, 1, 0.36, 1];

/** From this look to the usual one. */
const arriving = (from: AnimatedStyle, ms: number): Motion => ({
  steps: [{ from, to: {}, ms, easing: easeOut }],
});

const MEETING_MS = 800;

const meetingFrom = (side: 1 | -1) => ({
  givingWay: arriving({ translateX: side * 100 }, MEETING_MS),
  comingIn: arriving({ translateX: side * 200 }, MEETING_MS),
});
/** The player's card gives way, while the rival's comes in from the side where the line ends. */
export const meeting = { ltr: meetingFrom(1), rtl: meetingFrom(-1) };
export const growing = arriving({ scale: 0.6, opacity: 0 }, MEETING_MS);

export const droppingIn = arriving({ translateY: -10, opacity: 0 }, 1000);
export const burstingOut = arriving({ scale: 0.8, opacity: 0 }, 600);

/** From one distance to another, as bars do. */
export const sliding = (from: number, to: number, ms: number): Motion => ({
  steps: [{ from: { translateX: from }, to: { translateX: to }, ms, easing: easeOut }],
});
