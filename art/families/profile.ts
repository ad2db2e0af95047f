/*
 * Draws the small pictures for the profile and settings pages. Most are a single sign, either bare
 * in a square of its own size or centred on a rounded tile of 35, while the avatars and the star
 * come from shared drawings. inFolder ties each group of file names to its folder, and both groups
 * are spread into one exported object.
 */
import { colors } from '@/config/theme';
import { flyerPortrait, playerPortrait } from '../character/people';
import { inFolder, picture } from '../drawing';
import { star } from '../motifs';
import { sign } from '../svg';

/**
 * The sign gets the picture's own size and no offset, so it fills the square without a margin.
 * Without a colour it takes the theme's text colour.
 */
const icon = (name: string, size: number, color: string = colors.text) =>
  picture(size, size, sign(name, { size, color }));

/** Before a line of the user's data. */
const line = (name: string) => icon(`${name}-bold`, 17, colors.quiet);

/** Before a line of the settings, or of the profile that is about to be sent. */
const framed = (name: string, color: string) =>
  picture(
    35,
    35,
    `<rect width="35" height="35" rx="11" fill="${colors.raised}"/>${sign(name, { x: 7, y: 7, size: 21, color })}`,
  );

/**
 * On a tile the margins are equal, as 7 + 21 + 7 = 35. The caret of iconLanguage.png has no tile
 * but keeps the same 35 square, with 8 + 19 + 8.
 */
export const profile = {
  ...inFolder('src/static/images/profile', {
    'avatar.png': picture(120, 120, flyerPortrait({ size: 120 })),
    'fixed-avatar.png': picture(120, 120, playerPortrait({ size: 120 })),
    'star.png': picture(15, 15, star(colors.coin, { size: 15 })),
    'name.png': line('user'),
    'id.png': line('identification-card'),
    'nationality.png': line('flag'),
    'gender.png': line('gender-intersex'),
    'birthday.png': line('cake'),
    'registered.png': line('calendar-check'),
    'name-order.png': icon('arrows-left-right-bold', 14),
    'copy-dark.png': icon('copy-bold', 20, colors.onAction),
    'add-file.png': icon('file-plus-bold', 18, colors.action),
    'new-keys.png': icon('key', 30),
    'information.png': icon('user-circle-gear', 30),
    'update-person.png': framed('user', colors.text),
    'update-country.png': framed('flag', colors.text),
    'update-gender.png': framed('gender-intersex', colors.text),
    'show.png': icon('eye-bold', 30, colors.quiet),
  }),
  ...inFolder('src/static/setting', {
    'attendance.png': framed('calendar-check-fill', colors.action),
    'witness.png': framed('user-plus-fill', colors.secondText),
    'language.png': framed('translate-bold', colors.coin),
    'iconLanguage.png': picture(
      35,
      35,
      sign('caret-down-bold', { x: 8, y: 8, size: 19, color: colors.quiet }),
    ),
    'iconCheck.png': icon('check-bold', 20, colors.action),
    'close.png': icon('x-bold', 20),
  }),
};
