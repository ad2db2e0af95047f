import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { emoji, gradient, sign } from '../svg';

const WIDTH = 360;
const HEIGHT = 260;

/** The app draws its logo here and the name below it. Their places vary a little with the window's height. */
const LOGO = { x: WIDTH / 2, y: 123 };
const isBehindWords = (x: number, y: number) =>
  Math.hypot(x - LOGO.x, y - LOGO.y) < 78 || (Math.abs(x - LOGO.x) < 122 && y > 176 && y < 246);

/** Strewn evenly, but not at random: the picture must be the same each time. */
function stars(count: number) {
  return Array.from({ length: count }, (_, at) => {
    const x = ((at * 0.7549) % 1) * WIDTH;
    const y = ((at * 0.5698) % 1) * HEIGHT;
    const size = 0.6 + (at % 3) * 0.4;
    return isBehindWords(x, y)
      ? ''
      : `<circle cx="${x}" cy="${y}" r="${size}" opacity="${0.25 + (at % 4) * 0.15}"/>`;
  }).join('');
}

const orbit = (radius: number, opacity: number) =>
  `<circle cx="${LOGO.x}" cy="${LOGO.y}" r="${radius}" fill="none" stroke="${colors.quiet}" stroke-opacity="${opacity}"/>`;

const onOrbit = (radius: number, degrees: number, size: number, color: string) => {
  const angle = (degrees * Math.PI) / 180;
  return `<circle cx="${LOGO.x + radius * Math.cos(angle)}" cy="${LOGO.y - radius * Math.sin(angle)}" r="${size}" fill="${color}"/>`;
};

/** Fades a drawing out between two heights. */
const fading = (id: string, from: number, to: number, drawn: string) =>
  `<linearGradient id="${id}" x1="0" y1="${from}" x2="0" y2="${to}" gradientUnits="userSpaceOnUse"><stop stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient><mask id="${id}Mask" maskUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${HEIGHT}"><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#${id})"/></mask><g mask="url(#${id}Mask)">${drawn}</g>`;

const signInSky = [
  fading('low', 190, HEIGHT, `<g fill="${colors.text}">${stars(70)}</g>`),
  fading('high', 96, 186, orbit(96, 0.22) + orbit(132, 0.15) + orbit(170, 0.1)),
  onOrbit(96, 135, 4, colors.coin),
  onOrbit(132, 8, 3, colors.action),
].join('');

/** A large object with a small badge that tells what the page does with it. */
const scene = (main: string, detail: string, place = { x: 42, y: 36, size: 116 }) =>
  picture(
    200,
    200,
    `<defs>${gradient('disc', [colors.line, colors.raised])}</defs><circle cx="100" cy="100" r="88" fill="url(#disc)"/><circle cx="26" cy="46" r="5" fill="${colors.action}"/><circle cx="178" cy="62" r="4" fill="${colors.coin}"/><circle cx="36" cy="160" r="4" fill="${colors.second}"/>${emoji(main, place)}${detail}`,
  );

const badge = (icon: string, color: string) =>
  `<circle cx="146" cy="146" r="27" fill="${colors.card}"/><circle cx="146" cy="146" r="22" fill="${color}"/>${sign(icon, { x: 131, y: 131, size: 30, color: colors.onAction })}`;

/** Large pictures at the top of pages around the account, and in lists without entries. */
export const account = {
  ...inFolder('src/views/velmo/static', {
    'phone-verify.png': scene('mobile-phone', badge('check-bold', colors.action)),
  }),
  ...inFolder('src/static/images', {
    'header-bg.png': picture(WIDTH, HEIGHT, signInSky),
    'bg_resetPass.png': scene('locked', badge('arrows-clockwise-bold', colors.action)),
    'header-rigister-email.png': scene('e-mail', badge('pencil-simple-bold', colors.action)),
    'email-done.png': scene('e-mail', badge('check-bold', colors.action)),
    'header-rigister-email-2.png': scene('incoming-envelope', badge('password-bold', colors.coin), {
      x: 26,
      y: 16,
      size: 140,
    }),
    'no-data.png': scene('spiral-notepad', badge('magnifying-glass-bold', colors.second)),
    'sent-photos.png': scene('identification-card', badge('paper-plane-tilt-bold', colors.action)),
    'bg_change_key.png': scene('key', badge('arrows-clockwise-bold', colors.coin)),
  }),
};
