import type { AnimatedStyle, EasingCurve, Motion, Step } from '@/platform/motion';

/** How the parts of an upgrade's outcome come into view, one after the other. */

/** Fast at first, and slower towards the end. */
const easeOut: EasingCurve = [0.5, 1, 0.89, 1];

const HIDDEN = { opacity: 0 };

/** From look to look, in equal times. Until it begins, there is nothing to see. */
const after = (
  delay: number,
  ms: number,
  first: AnimatedStyle,
  ...looks: AnimatedStyle[]
): Motion => ({
  steps: [
    { from: HIDDEN, to: HIDDEN, ms: delay },
    ...looks.map(
      (to, at): Step => ({
        from: looks[at - 1] ?? first,
        to,
        ms: ms / looks.length,
        easing: easeOut,
      }),
    ),
  ],
});

const popping = (delay: number) =>
  after(delay, 320, { scale: 0.3, opacity: 0 }, { scale: 1.18 }, {});

export const stageComing = popping(0);
export const itemRaised = popping(150);
export const itemShaken = after(
  150,
  620,
  HIDDEN,
  ...[-12, 12, -9, 9, -4, 0].map((translateX) => ({ translateX })),
);
export const levelComing = popping(1000);

/** The stars fall into place from the first to the fifth. */
export const starsFalling = [350, 460, 570, 680, 790].map((delay) =>
  after(delay, 320, { scale: 1.7, opacity: 0 }, { scale: 0.94 }, {}),
);
