/*
 * Draws the game's small icons and assigns each to a path below the game's static folder. Emoji,
 * motifs and single signs go through one helper that puts them on a square canvas of 40, and the
 * helpers for plain objects and for pressable discs build upon it. Pictures with another size skip
 * that helper and bring their own canvas and coordinates. All markup is put together while the
 * module loads, so the shared pieces have to stand above the table that uses them.
 */
import { colors } from '@/config/theme';
import { skins } from '../character/body';
import { shade } from '../character/fabric';
import { playerPortrait } from '../character/people';
import { inFolder, picture } from '../drawing';
import {
  badge,
  barbell,
  beautyBox,
  dolCoin,
  experience,
  gem,
  kovaCoin,
  landTile,
  star,
  ZIBU,
} from '../motifs';
import { emoji, mix, place, recolor, sign } from '../svg';

/** The app shows most of the game's icons at 15 to 40. */
const SIZE = 40;
/**
 * Passes the markup on as it is, without fitting it. Whoever calls it has to size the drawing for
 * a canvas of 40 by 40, usually with `whole`.
 */
const icon = (drawn: string) => picture(SIZE, SIZE, drawn);
/**
 * An emoji that fills the canvas. One that needs an offset, another size or new colours calls
 * `icon` itself.
 */
const object = (name: string) => icon(emoji(name, { size: SIZE }));
const whole = { size: SIZE };

/** A disc with a sign marks what can be pressed. */
const button = (name: string, ground: string, color: string = colors.onAction) =>
  icon(
    `<circle cx="20" cy="20" r="19" fill="${ground}"/>${sign(name, { x: 9, y: 9, size: 22, color })}`,
  );

/**
 * A bare sign over the full 40, where `button` gives it 22 and a margin of 9 on its disc.
 */
const line = (name: string, color?: string) => icon(sign(name, { ...whole, color }));

/**
 * Drawn on a square of 100, from which `place` scales it. At size 28 and x 14 its tip, which is at
 * 62, comes to 14 + 62 x 0.28 = 31.36, so the pin stands in the right half of the land tile.
 */
const pin = `<path d="M62 6C44 6 32 19 32 36c0 20 30 44 30 44s30-24 30-44C92 19 80 6 62 6Z" fill="${colors.danger}"/><circle cx="62" cy="36" r="12" fill="#fff"/>`;

/** The package's arm in the skin colour of the game's people. */
const strongArm = recolor(emoji('flexed-biceps-medium-light', whole), {
  '#eebfaa': skins.peach,
  '#d6a089': shade(skins.peach, 0.35),
});

/**
 * The lines come first because the shoe, which begins at x 10, has to cover their right ends at
 * 14, 12 and 16. At size 30 the shoe reaches exactly to the right edge of the canvas.
 */
const run = `<path d="M4 14H14M1 21H12M6 28H16" stroke="${colors.action}" stroke-width="2.500" stroke-linecap="round"/>${emoji('running-shoe', { x: 10, y: 5, size: 30 })}`;

/**
 * Later markup lies on top, and some entries depend on that. In the reward table the coins come
 * before the bowl, whose rim from y 42 hides the foot of the outer coins, which reach down to 14 +
 * 34 = 48. Of the three gems the large one is last and overlaps the other two. The bolt for energy
 * is larger than its canvas: 47 at -3.5 sticks out by 3.5 on every side and so stays centred.
 */
export const gameIcons = inFolder('src/views/velmo/static', {
  'icon-game/icon-level.png': icon(
    badge(colors.second, star(colors.coin, { x: 9, y: 8, size: 22 }), whole),
  ),
  'icon-game/icon-exp.png': icon(experience(whole)),
  'icon-game/icon-kovaToken.png': icon(kovaCoin(whole)),
  'icon-game/icon-walkToken.png': icon(gem(ZIBU, whole)),
  'icon-game/icon-Dol.png': icon(dolCoin(whole)),

  'icon-game/icon-land.png': icon(landTile('house-with-garden', whole)),
  'icon-game/icon-land-color.png': icon(
    landTile('evergreen-tree', whole) + place(pin, { x: 14, size: 28 }),
  ),
  'icon-game/icon-land-button.png': button('map-trifold-fill', colors.action),

  'icon-game/icon-power.png': icon(strongArm),
  'icon-game/icon-agility.png': object('rabbit-face'),
  'icon-game/icon-intelligence.png': object('brain'),
  'icon-game/icon-energy.png': icon(emoji('high-voltage', { x: -3.5, y: -3.5, size: 47 })),
  'icon-game/icon-slot.png': object('slot-machine'),

  'icon-game/icon-run.png': icon(run),
  'icon-game/icon-walk.png': object('running-shoe'),
  'icon-game/icon-step.png': line('footprints-fill', colors.action),
  'symbol_run.png': button('sneaker-move-fill', colors.action),
  'Activities/icon-fortavia.png': icon(barbell(whole)),

  'icon-game/icon-plus.png': button('plus-bold', colors.action),
  'icon-game/icon-plus1.png': line('plus-square-fill', colors.coin),
  'icon-game/icon-info.png': icon(
    `<circle cx="20" cy="20" r="19" fill="${colors.second}"/><circle cx="20" cy="12" r="2.800" fill="${colors.text}"/><path d="M20 19V29" stroke="${colors.text}" stroke-width="4.500" stroke-linecap="round"/>`,
  ),
  'icon-game/icon-infor1.png': line('info', colors.quiet),
  'icon-game/icon-ad.png': icon(
    `${emoji('television', whole)}${sign('play-fill', { x: 11, y: 12, size: 14, color: colors.text })}`,
  ),

  'icon-menu/Character.png': icon(playerPortrait(whole)),
  'welcome/icon-tick.png': button('check-bold', colors.action),
  'welcome/icon-beautybox.png': icon(beautyBox(whole)),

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
    `<circle cx="10" cy="10" r="9.500" fill="${colors.text}"/>${sign('x-bold', { x: 4.5, y: 4.5, size: 11, color: colors.ground })}`,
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
