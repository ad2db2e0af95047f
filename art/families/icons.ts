/*
 * Turns named signs into small pictures and gathers them in one record from file path to drawing.
 * An icon that fills its square goes through one helper, which two others call with the size and
 * colour of form fields and account tiles. Icons with another shape or an offset call the picture
 * function directly. The folder helper puts the entries of one folder together, and the spreads
 * join these groups, so a path that occurs twice would keep its last drawing.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { gradient, sign } from '../svg';

/**
 * Gives the sign no x or y, as picture and sign share one size. Where the two differ, the entries
 * below centre the sign by hand: the back arrow is 27 wide in a picture of 15, and x = -6 puts its
 * middle at 13.5 - 6 = 7.5, with the empty sides cut off. The type is written out so that the
 * parameter accepts any string, whatever type the default colour has.
 */
const small = (name: string, size: number, color: string = colors.text) =>
  picture(size, size, sign(name, { size, color }));

/** An icon inside a form's field. */
const field = (name: string) => small(name, 24, colors.quiet);

/** The button that leads to the game. It touches the window's right edge: only the left corners are round. */
const gameDoor = (inside: string) =>
  picture(
    72,
    47,
    `<defs>${gradient('door', ['#9A7EFF', '#5B43C9'], [1, 1])}</defs><path d="M14 0H72V47H14A14 14 0 0 1 0 33V14A14 14 0 0 1 14 0Z" fill="url(#door)"/>${inside}`,
  );

/** For a tile that leads to a page of the account. */
const tile = (name: string, color: string = colors.text) => small(name, 30, color);

/** Icons that many screens share. */
export const icons = {
  'src/static/images_v2/share.png': small('share-network-fill', 25, colors.onAction),

  ...inFolder('src/static/images/icon', {
    'back.png': small('caret-left-bold', 25),
    'back-arrow.png': picture(15, 27, sign('caret-left-bold', { x: -6, y: 0, size: 27 })),
    'drawer.png': picture(20, 25, sign('list-bold', { x: -2, y: 0.5, size: 24 })),
    'search.png': small('magnifying-glass-bold', 20, colors.quiet),

    'Check.png': small('check-circle-fill', 16, colors.action),
    'Check_fail.png': small('x-circle-fill', 16, colors.danger),
    'Dropdown.png': small('caret-down-bold', 16, colors.quiet),

    'Profile.png': field('user'),
    'Pass.png': field('lock-simple'),
    'ID_black.png': field('identification-card'),
    'Email_black.png': field('envelope-simple'),
    'Pass_black.png': field('lock-key'),
    'nationality.png': field('flag'),
    'name.png': field('identification-badge'),
    'gender.png': field('gender-intersex'),
    'birthday.png': field('cake'),

    'notice.png': picture(
      22,
      14,
      sign('megaphone-fill', { x: 2.5, y: -1.5, size: 17, color: colors.coin }),
    ),
    'notice-alert.png': small('bell-ringing-fill', 22, colors.coin),
    'close-notice.png': small('x-bold', 14),
  }),

  ...inFolder('src/static/images', {
    'Pellgrove.png': gameDoor(sign('joystick-fill', { x: 19, y: 6, size: 34 })),
    'Pellgrove-new.png': gameDoor(
      sign('game-controller-fill', { x: 9, y: 4, size: 39 }) +
        sign('caret-right-bold', { x: 49, y: 15.5, size: 16, color: colors.coin }),
    ),
    'user-info.png': small('user-circle-fill', 24),
  }),

  ...inFolder('src/static/images/account', {
    'icon-account.png': small('user-circle-fill', 25),
    'Email_white.png': tile('envelope-simple'),
    'Pass_white.png': tile('lock-key'),
    'phone_white.png': tile('device-mobile'),
    '62_white.png': tile('file-text'),
    'acc-remove.png': small('trash', 25, colors.danger),
  }),

  ...inFolder('src/static/tokenizing', {
    'copy.png': small('copy-bold', 18),
    'plus.png': small('plus-bold', 16),
    'minus.png': small('minus-bold', 16),
    'info.png': small('info-bold', 24, colors.quiet),
  }),
};
