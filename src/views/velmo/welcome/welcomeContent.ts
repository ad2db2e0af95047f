import type { ImageSourcePropType } from 'react-native';
import { iconBeautybox, iconEnergy, iconWalkToken } from '@/views/velmo/components/gameIcons';
import picture from '@/views/velmo/static/welcome/welcome4.png';

/** The welcome is the same in every language. */

export interface WelcomeSlide {
  id: number;
  img?: ImageSourcePropType;
  content: string;
}

export const TERMS_SLIDE = 0;
const PICTURE_SLIDE = 4;

export const WELCOME_SLIDES: readonly WelcomeSlide[] = [
  { id: TERMS_SLIDE, content: 'Terms of use' },
  {
    id: PICTURE_SLIDE,
    img: picture,
    content: 'Work out, spin and fight. What you earn makes your character and its home grow.',
  },
];

export const WELCOME_POINTS = [
  { id: 1, content: 'Energy lets you work out and fight', icon: iconEnergy },
  { id: 2, content: 'Zibu pays for energy and spins', icon: iconWalkToken },
  { id: 3, content: 'A beauty box changes your looks', icon: iconBeautybox },
] as const;
