import type { Glyph } from './addGlyphs';
import type { Weight } from './outfit';
import { curve, type Point, stroke } from './stroke';

/**
 * Stroke widths and capital heights measured in Outfit, so that the signs match its digits. Loops are
 * drawn with a thinner stroke, or they would fill up in bold.
 */
const pens: Record<Weight, { pen: number; loop: number; capital: number }> = {
  400: { pen: 90, loop: 78, capital: 694 },
  600: { pen: 131, loop: 102, capital: 703 },
  700: { pen: 153, loop: 114, capital: 706 },
};

function ring([x, y]: Point, radius: number): Point[] {
  return Array.from({ length: 49 }, (_, step) => {
    const angle = (step / 48) * 2 * Math.PI;
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)] as const;
  });
}

/** The signs ϟ, ₰ and ȡ of the app's units, which most phones can't show. */
export function unitSigns(weight: Weight): Glyph[] {
  const { pen, loop, capital } = pens[weight];
  const half = pen / 2;

  // ϟ and ₰ lean and reach above and below the digits: "1ϟ" must never read as "14", nor "1₰" as "18".
  const bolt: Point[] = [
    [346 + half, capital + 70],
    [138 + half, 292],
    [422 + half, 404],
    [214 + half, -74],
  ];

  const penny: Point[] = [
    [56 + half, 110],
    [150 + half, 268],
    [214 + half, 96],
    [372 + half, 360],
    [452 + half, 590],
    [366 + half, capital + 60 - loop / 2],
    [286 + half, 580],
    [348 + half, 330],
    [426 + half, 40],
    [330 + half, loop / 2 - 190],
    [214 + half, loop / 2 - 150],
  ];

  const stem = 517 - half + (pen - 90) * 0.4;
  const curl: Point[] = [
    [stem, 170],
    [stem + 50, 40],
    [stem + 160, loop / 2 - 14],
    [stem + 250, 100],
    [stem + 160, 190],
    [stem + 40, 60],
    [stem - 50, -130],
  ];

  return [
    { character: 'ϟ', advance: 510 + pen, contours: [stroke(bolt, pen, true)] },
    { character: '₰', advance: 510 + pen, contours: [stroke(curve(penny), loop)] },
    {
      character: 'ȡ',
      advance: Math.round(stem + 300 + half),
      contours: [
        stroke(ring([283, 237], 247 - half), pen),
        stroke(
          [
            [stem, 0],
            [stem, capital + 20],
          ],
          pen,
        ),
        stroke(curve(curl), loop),
      ],
    },
  ];
}
