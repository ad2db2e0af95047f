import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { type Place, place, sign } from '../svg';

const speech = (color: string) =>
  `<path d="M50 18C27 18 9 32 9 50c0 11 7 21 18 27l-4 16 18-12c3 .500 6 .700 9 .700 23 0 41-14 41-32S73 18 50 18Z" fill="${color}"/>`;

const networks = {
  facebook: { ground: '#3B6FE0', logo: 'facebook-logo-fill' },
  instagram: { ground: '#D9478A', logo: 'instagram-logo-fill' },
  twitter: { ground: '#35A4E8', logo: 'twitter-logo-fill' },
  youtube: { ground: '#E5443C', logo: 'youtube-logo-fill' },
  telegram: { ground: '#2FA0D8', logo: 'telegram-logo-fill' },
  kakaotalk: { ground: '#F5D93A', logo: undefined },
} as const;

type Name = keyof typeof networks;

const logo = (name: Name, color: string, given: Place) => {
  const icon = networks[name].logo;
  return icon ? sign(icon, { ...given, color }) : place(speech(color), given);
};

/** A round button in the network's own colour. */
const button = (name: Name) => {
  const color = name === 'kakaotalk' ? '#3A2A20' : '#fff';
  const ground = `<circle cx="17.500" cy="17.500" r="17" fill="${networks[name].ground}"/>`;
  return picture(35, 35, ground + logo(name, color, { x: 6.5, y: 6.5, size: 22 }));
};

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
