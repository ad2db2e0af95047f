/*
 * Draws the pictures for inviting friends and for watching advertisements, and maps each file path
 * to its drawing. The progress pictures come from one function that is called with a rising number
 * of views, while buttons and plates come from helpers that take colours and sizes. Colours come
 * from the theme, so active and disabled buttons differ by their arguments alone.
 */
import { colors } from '@/config/theme';
import { friends } from '../character/people';
import { inFolder, picture } from '../drawing';
import { ground, HEIGHT, WIDTH } from '../ground';
import { kovaCoin, kovaPurse, landTile } from '../motifs';
import { emoji, glow, gradient, mix, sign } from '../svg';

/**
 * Sets both the places in the ring and the number of progress pictures.
 */
const VIEWS = 12;

/** One coin for each advertisement, in a ring around the purse that they fill. */
const ring = (watched: number) =>
  Array.from({ length: VIEWS }, (_, at) => {
    // A full turn split into equal steps, here 30 degrees. Place 3 is at a quarter turn.
    const angle = (at / VIEWS) * 2 * Math.PI;
    // Sine for x and minus cosine for y start the ring at the top and run clockwise, since y grows
    // downwards: place 0 is at 75, 13 and place 3 at 137, 75. A coin reaches 62 + 12 = 74 from the
    // centre, just inside the 75 that the picture allows.
    const [x, y] = [75 + 62 * Math.sin(angle), 75 - 62 * Math.cos(angle)];
    // With 3 watched, places 0, 1 and 2 hold coins. A coin is placed by its corner, hence the 12
    // taken off, but a circle by its centre.
    return at < watched
      ? kovaCoin({ x: x - 12, y: y - 12, size: 24 })
      : `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="7" fill="${colors.ground}" stroke="${colors.line}" stroke-width="2"/>`;
  }).join('');

const stage = (watched: number) =>
  picture(150, 150, ring(watched) + kovaPurse({ x: 39, y: 36, size: 72 }));

/**
 * The index is the number of views, so the names run from stage-0.png, with no coin in the ring,
 * to stage-11.png, with one place still open.
 */
const stages = Array.from({ length: VIEWS }, (_, watched) => [
  `stage-${watched}.png`,
  stage(watched),
]);

/** A button that shows by its icon what it does. */
const button = (icon: string, color: string, iconColor: string) =>
  picture(
    120,
    65,
    `<rect y="8" width="120" height="48" rx="14" fill="${color}"/>${sign(icon, { x: 46, y: 18, size: 28, color: iconColor })}`,
  );

/**
 * Half the height is the limit for the corners: a plate 40 high gets 18, one 30 high gets 15 and
 * so fully round ends.
 */
const plate = (width: number, height: number, color: string) =>
  `<rect width="${width}" height="${height}" rx="${Math.min(18, height / 2)}" fill="${color}"/>`;

/** Five friends bring a piece of land. */
const invitation = `<defs>${glow('lamp', colors.second, 0.5)}</defs><circle cx="150" cy="150" r="150" fill="url(#lamp)"/>${landTile('house-with-garden', { x: 70, y: 62, size: 160 })}${friends({ x: 14, y: 150, size: 104 })}${friends({ x: 182, y: 150, size: 104 })}${emoji('love-letter', { x: 110, y: 196, size: 80 })}`;

/**
 * Keys outside a folder group carry their whole path. The stages are pairs of name and picture,
 * which become entries beside the reward and the header.
 */
export const invited = {
  ...inFolder('src/static/images/invited', {
    'share.png': picture(
      90,
      40,
      `${plate(90, 40, colors.action)}${sign('share-network-fill', { x: 34, y: 9, size: 22, color: colors.onAction })}`,
    ),
    'invitee.png': picture(22, 22, sign('user-fill', { size: 22 })),
    'yes.png': picture(23, 23, sign('check-circle-fill', { size: 23, color: colors.action })),
    'no.png': picture(23, 23, sign('x-circle-fill', { size: 23, color: colors.danger })),
  }),
  'src/static/images/refferal/reward-bg.png': picture(300, 300, invitation, 2),
  ...inFolder('src/static/images/ads', {
    'background.png': picture(
      WIDTH,
      HEIGHT,
      `${ground}<defs>${glow('stage', colors.second, 0.4)}</defs><circle cx="180" cy="330" r="260" fill="url(#stage)"/>`,
      0.5,
    ),
    'stage-box.png': picture(
      350,
      280,
      `<defs>${gradient('box', [colors.raised, colors.card])}</defs><rect x=".750" y=".750" width="348.500" height="278.500" rx="18" fill="url(#box)" stroke="${colors.line}" stroke-width="1.500"/>`,
      2,
    ),
    'get.png': button('gift-fill', colors.action, colors.onAction),
    'ads-active.png': button('play-fill', colors.action, colors.onAction),
    'ads-disable.png': button('play-fill', colors.disabled, colors.onDisabled),
    'ads-disable-1.png': picture(
      120,
      65,
      `<rect y="8" width="120" height="48" rx="14" fill="${colors.disabled}"/>`,
    ),
    'ok.png': picture(
      120,
      60,
      `<rect y="6" width="120" height="48" rx="14" fill="${colors.action}"/>`,
    ),
  }),
  ...inFolder('src/static/images/ads/akova', {
    ...Object.fromEntries(stages),
    'reward.png': picture(
      150,
      150,
      kovaPurse({ x: 22, y: 16, size: 106 }) +
        kovaCoin({ x: 6, y: 100, size: 42 }) +
        kovaCoin({ x: 102, y: 100, size: 42 }),
    ),
    'header.png': picture(
      340,
      70,
      `<defs>${gradient('banner', [mix(colors.second, colors.ground, 0.2), colors.firstPlace], [1, 0])}</defs><rect width="340" height="70" rx="18" fill="url(#banner)"/>${kovaCoin({ x: 14, y: 15, size: 40 })}${kovaCoin({ x: 286, y: 15, size: 40 })}`,
    ),
  }),
  'src/static/images/ads/score/background-score.png': picture(
    320,
    320,
    `<defs>${glow('light', colors.coin, 0.75)}</defs><circle cx="160" cy="160" r="160" fill="url(#light)"/>`,
    1,
  ),
  ...inFolder('src/static/images/ads/offerwall', {
    'icon-bg.png': picture(90, 30, plate(90, 30, colors.raised)),
    'offerwall-count.png': picture(20, 20, emoji('clipboard', { size: 20 })),
    'offerwall-reward-amount.png': picture(20, 20, emoji('gem-stone', { size: 20 })),
  }),
};
