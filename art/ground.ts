import { colors, GROUND_FADE } from '@/config/theme';
import { glow, gradient } from './svg';

export const WIDTH = 360;
export const HEIGHT = 780;

export const ground = `<defs>${gradient('ground', [colors.groundTop, colors.ground])}</defs><rect width="${WIDTH}" height="${HEIGHT}" fill="${colors.ground}"/><rect width="${WIDTH}" height="${HEIGHT * GROUND_FADE}" fill="url(#ground)"/>`;

/** The two soft lights of the pages before sign-in: violet at the top right, mint at the left. */
export const lights = `<defs>${glow('violet', colors.second, 0.4)}${glow('mint', colors.action, 0.2)}</defs><circle cx="330" cy="60" r="270" fill="url(#violet)"/><circle cx="0" cy="330" r="230" fill="url(#mint)"/>`;
