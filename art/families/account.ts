import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { emoji, gradient, sign } from '../svg';

const WIDTH = 360;
const HEIGHT = 260;

/** Small stars, evenly strewn, that keep clear of the middle, where the logo stands. */
function stars(count: number) {
  return Array.from({ length: count }, (_, at) => {
    const x = ((at * 0.7549) % 1) * WIDTH;
    const y = ((at * 0.5698) % 1) * HEIGHT;
    const size = 0.6 + (at % 3) * 0.4;
    const near = Math.hypot((x - WIDTH / 2) / 1.2, y - HEIGHT / 2) < 95;
    return near
      ? ''
      : `<circle cx="${x}" cy="${y}" r="${size}" opacity="${0.25 + (at % 4) * 0.15}"/>`;
  }).join('');
}

const orbit = (radius: number, opacity: number) =>
  `<circle cx="${WIDTH / 2}" cy="112" r="${radius}" fill="none" stroke="${colors.quiet}" stroke-opacity="${opacity}"/>`;

/** A large object on a soft disc, with the small one that tells what happens to it. */
const scene = (main: string, detail: string) =>
  picture(
    200,
    200,
    `<defs>${gradient('disc', [colors.line, colors.raised])}</defs><circle cx="100" cy="100" r="88" fill="url(#disc)"/><circle cx="26" cy="46" r="5" fill="${colors.action}"/><circle cx="178" cy="62" r="4" fill="${colors.coin}"/><circle cx="36" cy="160" r="4" fill="${colors.second}"/>${emoji(main, { x: 42, y: 36, size: 116 })}${detail}`,
  );

const badge = (icon: string, color: string) =>
  `<circle cx="146" cy="146" r="27" fill="${colors.card}"/><circle cx="146" cy="146" r="22" fill="${color}"/>${sign(icon, { x: 131, y: 131, size: 30, color: colors.onAction })}`;

/** The heads of the pages before and around signing in. */
export const account = inFolder('src/static/images', {
  'header-bg.png': picture(
    WIDTH,
    HEIGHT,
    `<g fill="${colors.text}">${stars(70)}</g>${orbit(96, 0.16)}${orbit(132, 0.1)}${orbit(170, 0.06)}<circle cx="112" cy="44" r="4" fill="${colors.coin}"/><circle cx="305" cy="152" r="3" fill="${colors.action}"/>`,
    2,
  ),
  'bg_resetPass.png': scene('locked', badge('arrows-clockwise-bold', colors.action)),
  'header-rigister-email.png': scene('e-mail', badge('pencil-simple-bold', colors.action)),
  'header-rigister-email-2.png': scene('incoming-envelope', badge('password-bold', colors.coin)),
  'bg_change_key.png': scene('key', badge('arrows-clockwise-bold', colors.coin)),
});
