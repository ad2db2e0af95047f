import { type Motion, stillMotion } from './motion';

const below = { translateY: 40, opacity: 0 };
const fade: Motion = { steps: [{ from: { opacity: 0 }, to: {}, ms: 200 }] };

test.each<[string, Motion, Motion | undefined]>([
  ['a fade stays as it is', fade, fade],
  [
    'what moves is in its last place at once',
    {
      steps: [
        { from: below, to: below, ms: 900 },
        { from: below, to: { scale: 1.1 }, ms: 300 },
      ],
    },
    { steps: [{ from: { scale: 1.1 }, to: { scale: 1.1 }, ms: 1 }] },
  ],
  ['what repeats never begins', { repeats: { from: below, to: {}, ms: 700 } }, undefined],
])('without motion, %s', (_, motion, still) => {
  expect(stillMotion(motion)).toEqual(still);
});
