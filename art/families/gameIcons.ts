import { colors } from '@/config/theme';
import { bust, skins } from '../character/body';
import { faces } from '../character/faces';
import { hairs } from '../character/hair';
import { inFolder, picture } from '../drawing';
import { badge, experience, gem, kovaCoin, landTile, star, ZIBU } from '../motifs';
import { emoji, mix, place, sign } from '../svg';

/** Most of the game's icons are shown at 15 to 40. */
const SIZE = 40;
const icon = (drawn: string) => picture(SIZE, SIZE, drawn);
const object = (name: string) => icon(emoji(name, { size: SIZE }));
const whole = { size: SIZE };

/** Something to press: a disc with a sign on it. */
const button = (name: string, ground: string, color: string = colors.onAction) =>
  icon(
    `<circle cx="20" cy="20" r="19" fill="${ground}"/>${sign(name, { x: 9, y: 9, size: 22, color })}`,
  );

const line = (name: string, color?: string) => icon(sign(name, { ...whole, color }));

const portrait = place(
  `<clipPath id="disc"><circle cx="68" cy="68" r="66"/></clipPath><circle cx="68" cy="68" r="66" fill="${colors.second}"/><g clip-path="url(#disc)"><g transform="translate(-46 -26) scale(.760)">${bust(skins.peach)}${faces.boy[0]}${hairs.boy[0]}</g></g>`,
  { size: SIZE },
  136,
);

const pin = `<path d="M62 6C44 6 32 19 32 36c0 20 30 44 30 44s30-24 30-44C92 19 80 6 62 6Z" fill="${colors.danger}"/><circle cx="62" cy="36" r="12" fill="#fff"/>`;

const barbell =
  '<path d="M8 50H92" stroke="#C3C7EA" stroke-width="9"/><rect x="14" y="24" width="13" height="52" rx="5" fill="#6FB4FF"/><rect x="73" y="24" width="13" height="52" rx="5" fill="#6FB4FF"/><rect x="29" y="33" width="9" height="34" rx="4" fill="#3F7FD0"/><rect x="62" y="33" width="9" height="34" rx="4" fill="#3F7FD0"/>';

export const gameIcons = inFolder('src/views/velmo/static', {
  'icon-game/icon-level.png': icon(
    badge(colors.second, star(colors.coin, { x: 9, y: 8, size: 22 }), whole),
  ),
  'icon-game/icon-exp.png': icon(experience(whole)),
  'icon-game/icon-kovaToken.png': icon(kovaCoin(whole)),
  'icon-game/icon-walkToken.png': icon(gem(ZIBU, whole)),
  'icon-game/icon-Dol.png': object('coin'),

  'icon-game/icon-land.png': icon(landTile('house-with-garden', whole)),
  'icon-game/icon-land-color.png': icon(
    landTile('evergreen-tree', whole) + place(pin, { x: 14, size: 28 }),
  ),
  'icon-game/icon-land-button.png': button('map-trifold-fill', colors.action),

  'icon-game/icon-power.png': object('flexed-biceps'),
  'icon-game/icon-agility.png': object('rabbit-face'),
  'icon-game/icon-intelligence.png': object('brain'),
  'icon-game/icon-energy.png': object('high-voltage'),
  'icon-game/icon-slot.png': object('slot-machine'),

  'icon-game/icon-run.png': object('running-shoe'),
  'icon-game/icon-walk.png': object('person-walking-facing-right'),
  'icon-game/icon-step.png': line('footprints-fill', colors.action),
  'symbol_run.png': button('person-simple-run-bold', colors.action),
  'Activities/icon-fortavia.png': icon(place(barbell, whole)),

  'icon-game/icon-plus.png': button('plus-bold', colors.action),
  'icon-game/icon-plus1.png': line('plus-square-fill', colors.coin),
  'icon-game/icon-info.png': button('info-bold', colors.second, colors.text),
  'icon-game/icon-infor1.png': line('info', colors.quiet),
  'icon-game/icon-ad.png': icon(
    `${emoji('television', whole)}${sign('play-fill', { x: 12, y: 14, size: 16, color: colors.text })}`,
  ),

  'icon-menu/Character.png': icon(portrait),
  'welcome/icon-tick.png': button('check-bold', colors.action),
  'welcome/icon-beautybox.png': icon(
    emoji('lipstick', { x: 4, y: -2, size: 24 }) +
      emoji('mirror', { x: 16, y: 0, size: 22 }) +
      `<path d="M3 18H37L34 39H6Z" fill="${colors.danger}"/><path d="M1 16H39V23H1Z" fill="${mix(colors.danger, '#FFFFFF', 0.3)}"/><path d="M17 16H23V39H17Z" fill="${colors.coin}"/>`,
  ),

  'warning.png': object('warning'),
  'success.png': button('check-bold', colors.action),
  'icon-gift.png': picture(55, 60.4, emoji('wrapped-gift', { x: -1, y: 1.7, size: 57 })),
  'icon-diamon.png': object('gem-stone'),
  'offerwall-diamond.png': icon(
    emoji('gem-stone', { x: 0, y: 8, size: 32 }) + emoji('sparkles', { x: 21, y: 0, size: 19 }),
  ),
  'icon-zibu-reward.png': picture(
    60,
    50,
    gem(ZIBU, { x: 0, y: 18, size: 28 }) +
      gem(ZIBU, { x: 32, y: 18, size: 28 }) +
      gem(mix(ZIBU, '#FFFFFF', 0.15), { x: 12, y: 2, size: 36 }),
  ),
  'icon-kova-reward-table.png': picture(
    95,
    70,
    `${kovaCoin({ x: 8, y: 14, size: 34 })}${kovaCoin({ x: 53, y: 14, size: 34 })}${kovaCoin({ x: 26, y: 1, size: 43 })}<path d="M6 48H89L80 66Q79 69 76 69H19Q16 69 15 66Z" fill="${colors.second}"/><path d="M2 42H93V51H2Z" fill="${mix(colors.second, '#FFFFFF', 0.3)}"/>`,
  ),

  'close-modal.png': picture(
    20,
    20,
    `<circle cx="10" cy="10" r="9.500" fill="${colors.line}"/>${sign('x-bold', { x: 4.5, y: 4.5, size: 11 })}`,
  ),
  'icon-cross-close.png': picture(20, 20, sign('x-bold', { x: 1, y: 1, size: 18 })),
  'close-color.png': picture(
    20,
    20,
    `<circle cx="10" cy="10" r="9.500" fill="${colors.danger}"/>${sign('x-bold', { x: 4.5, y: 4.5, size: 11 })}`,
  ),
  'back.png': picture(20, 20, sign('arrow-left-bold', { size: 20 })),
  'back-color.png': picture(20, 20, sign('arrow-left-bold', { size: 20, color: colors.action })),
});
