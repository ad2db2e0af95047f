import { colors } from '@/config/theme';
import { film, inFolder, picture } from '../drawing';
import { mark } from '../motifs';
import { glow, gradient, lettering, mix } from '../svg';

/** The logo in the middle of a square of 100, taking this part of its height. */
const markInside = (part: number, drawn = mark()) =>
  `<g transform="translate(${50 - part * 50} ${50 - part * 50}) scale(${part})">${drawn}</g>`;

const night = `<defs>${gradient('night', [colors.groundTop, colors.ground])}</defs><rect width="100" height="100" fill="url(#night)"/>`;
const lights = `<defs>${glow('violet', colors.second, 0.4)}${glow('mint', colors.action, 0.2)}</defs><circle cx="90" cy="10" r="70" fill="url(#violet)"/><circle cx="5" cy="60" r="50" fill="url(#mint)"/>`;
const white = mark('#fff', '#fff');

/** The busy ring: its bright end runs around once while the frames play. */
function ringFrames(count: number) {
  const parts = 66;
  const step = 4;
  const radius = 19;
  // Each piece overlaps the next, or thin gaps would show between them.
  const angle = ((step + 1) * Math.PI) / 180;
  const arc = `M${radius} 0A${radius} ${radius} 0 0 1 ${radius * Math.cos(angle)} ${radius * Math.sin(angle)}`;
  return Array.from({ length: count }, (_, frame) => {
    const tail = Array.from({ length: parts }, (_, part) => {
      const color = mix(colors.raised, colors.action, (part + 1) / parts);
      const tip = part === parts - 1 ? ' stroke-linecap="round"' : '';
      return `<path d="${arc}" transform="rotate(${(frame / count) * 360 + part * step})" stroke="${color}"${tip}/>`;
    });
    return `<g transform="translate(25 25)" fill="none" stroke-width="4.500"><circle r="${radius}" stroke="${colors.raised}"/>${tail.join('')}</g>`;
  });
}

export const app = {
  ...inFolder('src/static/images', {
    'logo.png': picture(120, 120, `<g transform="translate(10 10)">${mark()}</g>`),
    'lettering.png': picture(260, 90, lettering('Velmora', { x: 130, y: 65, size: 62 })),
    'loading.gif': film(50, 50, {
      frames: ringFrames(24),
      frameTime: 40,
      ground: colors.ground,
      scale: 2.4,
      colors: 64,
    }),
  }),
  ...inFolder('src/static/images/app', {
    'icon.png': picture(
      1024,
      1024,
      `<g transform="scale(10.240)">${night}${lights}${markInside(0.56)}</g>`,
      1,
    ),
    // Android cuts this layer to the shape of its icons and shows only the middle two thirds.
    'adaptive-foreground.png': picture(
      1024,
      1024,
      `<g transform="scale(10.240)">${markInside(0.4)}</g>`,
      1,
    ),
    'adaptive-monochrome.png': picture(
      1024,
      1024,
      `<g transform="scale(10.240)">${markInside(0.4, white)}</g>`,
      1,
    ),
    'notification.png': picture(
      24,
      24,
      `<g transform="scale(.240)">${markInside(0.84, white)}</g>`,
      4,
    ),
    'favicon.png': picture(48, 48, `<g transform="scale(.480)">${markInside(0.96)}</g>`, 2),
    'splash.png': picture(200, 200, `<g transform="scale(2)">${markInside(0.6)}</g>`, 4),
  }),
};
