/*
 * Draws the links to social networks in two looks: on a round button for the home page, and bare
 * for the drawer. Both looks get their logo from one function, which chooses between the icon
 * package and a hand-drawn balloon.
 */
import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { type Place, place, sign } from '../svg';

const speech = (color: string) =>
  `<path d="M50 12C25 12 6 28 6 49c0 13 8 24 19 30l-5 17 20-12c3 .600 7 .900 10 .900 25 0 44-16 44-36S75 12 50 12Z" fill="${color}"/>`;

/**
 * The keys define which names the helpers accept. An undefined value sends that name to the
 * balloon.
 */
const logos = {
  facebook: 'facebook-logo-fill',
  instagram: 'instagram-logo-fill',
  twitter: 'twitter-logo-fill',
  youtube: 'youtube-logo-fill',
  telegram: 'telegram-logo-fill',
  // The icon package lacks this logo, so it is drawn as a speech balloon.
  kakaotalk: undefined,
} as const;

type Name = keyof typeof logos;

/**
 * sign() takes the colour along with the place, but place() gets a finished drawing, so the
 * balloon must be coloured first.
 */
const logo = (name: Name, color: string, given: Place) => {
  const icon = logos[name];
  return icon ? sign(icon, { ...given, color }) : place(speech(color), given);
};

/** All have one quiet colour, so that they don't outshine the page's own buttons. */
const button = (name: Name) =>
  picture(
    35,
    35,
    `<circle cx="17.500" cy="17.500" r="17.500" fill="${colors.line}"/>${logo(name, colors.text, { x: 7.5, y: 7.5, size: 20 })}`,
  );

/**
 * The margin is 2 on each side, as 2 + 26 + 2 = 30.
 */
const plain = (name: Name) => picture(30, 30, logo(name, colors.quiet, { x: 2, y: 2, size: 26 }));

export const social = inFolder('src/static/icons', {
  'home-facebook.png': button('facebook'),
  'home-instagram.png': button('instagram'),
  'home-twitter.png': button('twitter'),
  'home-youtube.png': button('youtube'),
  'home-telegram.png': button('telegram'),
  'home-kakaotalk.png': button('kakaotalk'),
  'drawer-facebook.png': plain('facebook'),
  'drawer-instagram.png': plain('instagram'),
  'drawer-twitter.png': plain('twitter'),
  'drawer-youtube.png': plain('youtube'),
  'drawer-telegram.png': plain('telegram'),
  'drawer-kakaotalk.png': plain('kakaotalk'),
});
