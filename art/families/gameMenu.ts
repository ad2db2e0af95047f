import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { emoji, mix, recolor, sign } from '../svg';

/** The entries of the game's menu are shown at 25 to 30, on the dark bar or on mint. */
const SIZE = 30;
const whole = { size: SIZE };
const entry = (drawn: string) => picture(SIZE, SIZE, drawn);
const object = (name: string) => entry(emoji(name, whole));

export const gameMenu = inFolder('src/views/velmo/static', {
  'icon-menu/Home.png': object('house'),
  'icon-menu/Inventory.png': object('t-shirt'),
  'icon-menu/Spin.png': object('slot-machine'),
  // The hilts would sink into the bar.
  'icon-game/icon-fight.png': entry(
    recolor(emoji('crossed-swords', whole), {
      '#533566': colors.coin,
      '#321b41': mix(colors.coin, colors.ground, 0.3),
      '#635994': colors.coin,
    }),
  ),
  'icon-menu/Etc.png': entry(sign('dots-three-circle', whole)),

  'icon-menu/Activity.png': object('person-lifting-weights'),
  'icon-menu/Rank.png': object('trophy'),
  'icon-menu/History.png': object('scroll'),
  'icon-menu/Profile.png': entry(
    `<clipPath id="disc"><circle cx="15" cy="15" r="14"/></clipPath><g clip-path="url(#disc)"><rect width="30" height="30" fill="${colors.second}"/><circle cx="15" cy="12" r="5.200" fill="${colors.text}"/><ellipse cx="15" cy="27" rx="10" ry="8.500" fill="${colors.text}"/></g>`,
  ),
});
