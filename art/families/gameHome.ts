import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { sign } from '../svg';

/** The buttons that raise and lower a number. */
const STEP = 28;
const step = (name: string, ground: string, color: string) =>
  picture(
    STEP,
    STEP,
    `<circle cx="14" cy="14" r="14" fill="${ground}"/>${sign(name, { x: 6, y: 6, size: 16, color })}`,
  );

/**
 * A house with an arrow upwards, for the mint button below the player's home. It stands low, because
 * buttons raise their icons a little.
 */
const upgrade = `<g transform="translate(2.250 6.200) scale(.85)"><path d="M15 2 28 13H24.500V27H5.500V13H2Z" fill="${colors.onAction}" stroke="${colors.onAction}" stroke-width="1.500" stroke-linejoin="round"/><path d="M15 10.500 20.500 16.500H17.300V23H12.700V16.500H9.500Z" fill="${colors.action}"/></g>`;

export const gameHome = inFolder('src/views/velmo/static', {
  'icon-game/icon-upgrade.png': picture(30, 30, upgrade),
  'spin/increaseBtn.png': step('plus-bold', colors.action, colors.onAction),
  'spin/decreaseBtn.png': step('minus-bold', colors.action, colors.onAction),
  'spin/disable_increase.png': step('plus-bold', colors.disabled, colors.onDisabled),
  'spin/disable_decrease.png': step('minus-bold', colors.disabled, colors.onDisabled),
});
