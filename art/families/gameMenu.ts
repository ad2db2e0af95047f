import { colors } from '@/config/theme';
import { CANVAS } from '../character/body';
import { flyerPortrait } from '../character/people';
import { shirts } from '../character/shirts';
import { closeUp, inFolder, picture } from '../drawing';
import { barbell } from '../motifs';
import { emoji, mix, recolor, sign } from '../svg';

/** The app shows them at 25 to 30: the first five on the dark menu bar, the others on mint. */
const SIZE = 30;
const whole = { size: SIZE };
const entry = (drawn: string) => picture(SIZE, SIZE, drawn);
const object = (name: string) => entry(emoji(name, whole));

export const gameMenu = inFolder('src/views/velmo/static', {
  'icon-menu/Home.png': object('house'),
  'icon-menu/Inventory.png': closeUp(SIZE, CANVAS, shirts[0]?.listed ?? ''),
  'icon-menu/Spin.png': object('slot-machine'),
  // The original hilts are too dark for the bar.
  'icon-game/icon-fight.png': entry(
    recolor(emoji('crossed-swords', whole), {
      '#533566': colors.coin,
      '#321b41': mix(colors.coin, colors.ground, 0.3),
      '#635994': colors.coin,
    }),
  ),
  'icon-menu/Etc.png': entry(sign('dots-three-circle', whole)),

  'icon-menu/Activity.png': entry(`<g transform="rotate(-40 15 15)">${barbell(whole)}</g>`),
  'icon-menu/Rank.png': object('trophy'),
  'icon-menu/History.png': object('scroll'),
  'icon-menu/Profile.png': entry(flyerPortrait(whole)),
});
