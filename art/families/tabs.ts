import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { emoji, mix, type Place, recolor } from '../svg';

/** Two friends, bright enough for the dark bar. */
const friends = (given: Place) =>
  recolor(emoji('people-hugging', given), {
    '#321b41': mix(colors.action, colors.ground, 0.4),
    '#533566': colors.action,
    '#6b438b': mix(colors.second, colors.ground, 0.2),
    '#8d65c5': mix(colors.second, '#FFFFFF', 0.3),
  });

const focused = (draw: (given: Place) => string) => picture(45, 45, draw({ x: 2, y: 2, size: 41 }));

/** The same object, nearly without colour. */
const resting = (draw: (given: Place) => string) =>
  picture(
    35,
    35,
    `<filter id="pale" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values=".250"/></filter><g filter="url(#pale)" opacity=".650">${draw({ x: 2, y: 2, size: 31 })}</g>`,
  );

const purse = (given: Place) => emoji('money-bag', given);
const calendar = (given: Place) => emoji('spiral-calendar', given);

export const tabs = inFolder('src/static/images/tabs', {
  'main-tab-wallet-focused.png': focused(purse),
  'main-tab-wallet.png': resting(purse),
  'main-tab-referral-focused.png': focused(friends),
  'main-tab-referral.png': resting(friends),
  'main-tab-land.png': focused((given) => emoji('world-map', given)),
  'main-tab-attendance-focused.png': focused(calendar),
  'main-tab-attendance.png': resting(calendar),
});
