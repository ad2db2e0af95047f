/*
 * Builds faces and hair as SVG strings for a head whose middle is x 150. Both faces share eyes,
 * cheeks and nose and differ in mouth, brows and lashes; hair takes one colour and derives its
 * darker part with shade.
 */
import { shade } from './body';

/**
 * The light spot is shifted by 2.4 to the right in both eyes, so they seem lit from one side:
 * 131.4 and 173.4.
 */
const eye = (x: number) =>
  `<ellipse cx="${x}" cy="108" rx="7" ry="9" fill="#2B2140"/><circle cx="${x + 2.4}" cy="104.500" r="2.600" fill="#fff"/>`;

const cheeks =
  '<circle cx="113" cy="125" r="8" fill="#FF8F7A" fill-opacity=".45"/><circle cx="187" cy="125" r="8" fill="#FF8F7A" fill-opacity=".45"/>';

const line = (path: string, color: string, width = 5) =>
  `<path d="${path}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;

const nose = line('M149 118q3 3 5 0', '#B96F52', 3.5);

/**
 * The brows have their own colour so that they can match the hair.
 */
export const boyFace = (brows: string) =>
  `${eye(129)}${eye(171)}${cheeks}${nose}${line('M135 133q15 13 30 0', '#8C3F3A')}${line('M118 92q10-8 20-2M162 90q10-6 20 2', brows)}`;

export const girlFace = (brows: string) =>
  `${eye(129)}${eye(171)}${line('M121 102l-7-4M121 108l-7-1M179 102l7-4M179 108l7-1', '#2B2140', 3)}${cheeks}${nose}<path d="M137 132q13 4 26 0-4 13-13 13t-13-13Z" fill="#B8434E"/>${line('M120 90q9-6 17-2M163 88q9-4 17 2', brows, 4)}`;

export const shortHair = (color: string) =>
  `<path d="M92 106C82 42 116 18 152 18c42 0 68 32 56 88-5-20-14-34-28-42-26 14-56 14-72 6-8 8-13 20-16 36Z" fill="${color}"/><path d="M108 70c14 8 46 8 72-6l-6-10c-22 12-46 14-62 8Z" fill="${shade(color)}"/>`;

/** The ends fall behind the shirt, which lies over them. */
export const longHair = (color: string) =>
  `<path d="M150 16c-52 0-74 38-70 92 2 36-8 60-14 92 14 16 40 16 52 2-14-30-20-60-18-92 4-20 14-34 28-44 16 16 40 22 66 20 10 52 4 88-12 116 12 14 38 14 52-2-6-32-16-56-14-92 4-54-18-92-70-92Z" fill="${color}"/><path d="M128 66c16 16 40 22 66 20-2-7-6-13-11-17-20 4-40 4-55-3Z" fill="${shade(color)}"/>`;
