/*
 * Draws the hair styles as SVG strings, generally a silhouette in the hair's colour, then darker
 * partings or fringes, then lighter strands. Hair is stacked above the face, so a silhouette must
 * run around the face and leave it open. The functions draw at the head's smaller size. `hairs`
 * holds the finished styles in fixed colours, already enlarged, whereas `cuts` hands out the bare
 * functions, whose result still has to go through `onHead`.
 */
import { both, onHead } from './body';
import { bow, dot, fiveStar, light, shade, stroke } from './fabric';

/*
 * Every hat must cover every hair style. So hair above the ears stays inside an ellipse around (150, 104),
 * 66 wide and 64 high to each side. Long hair may reach the shoulders: the shirt is drawn over it.
 */

/** Lighter strands. */
const shine = (path: string, color: string) => stroke(path, light(color, 0.28), 5);

/**
 * The darker shape is the lower edge of the fringe; it lies on the silhouette and gives the hair
 * depth above the forehead.
 */
const short = (color: string) =>
  `<path d="M92 134C82 70 114 42 152 42c42 0 68 34 56 92-5-20-14-34-28-42-26 14-56 14-72 6-8 8-13 20-16 36Z" fill="${color}"/><path d="M108 98c16 8 46 8 72-6l-6-10c-22 12-46 14-62 8Z" fill="${shade(color, 0.3)}"/>${shine('M116 66Q130 54 150 54', color)}`;

/**
 * The stroke has the hair's own colour: it rounds the tips and adds 2 on every side, which counts
 * towards the room under a hat.
 */
const spiky = (color: string) =>
  `<path d="M93 138 90 106 88 88 98 84 94 66 110 66 112 50 128 54 138 40 150 48 166 40 172 54 190 52 190 68 206 70 202 86 212 92 209 112 207 138 198 112 188 96 178 108 168 94 154 110 142 94 128 108 118 96 104 112Z" fill="${color}" stroke="${color}" stroke-width="4" stroke-linejoin="round"/><path d="M118 96 128 108 142 94 154 110 168 94 178 108 188 96 180 86 168 82 156 94 142 82 130 94 118 84Z" fill="${shade(color, 0.25)}"/>${shine('M112 76 120 64M138 64 146 56M170 66 180 62', color)}`;

const curls = (color: string) => {
  // Spreads `count` locks evenly over an arc, both ends included. Dividing by `count - 1` does
  // this, so `count` must be at least 2.
  const ring = (radius: number, from: number, to: number, count: number, size: number) =>
    Array.from({ length: count }, (_, at) => {
      // Degrees become radians. As y grows downwards, -90 is the top of the head, and the arc from
      // -198 to 18 passes over it from left to right.
      const angle = ((from + ((to - from) * at) / (count - 1)) * Math.PI) / 180;
      // For the first outer lock, at -198 degrees, this gives about 100.5, 125.7, which is drawn
      // at 101, 126. The factor 0.98 flattens the ring slightly.
      return [150 + radius * Math.cos(angle), 110 + radius * Math.sin(angle) * 0.98, size];
    });
  // Thirteen outer locks stand 18 degrees apart and eight inner ones about 21. The highest has its
  // middle at 59 and a radius of 15, so it ends at 44, inside the hat's limit of 40.
  const locks = [...ring(52, -198, 18, 13, 15), ...ring(36, -165, -15, 8, 14)];
  // Paints all locks once more, moved by `dx` and `dy` and with a radius smaller by `less`. The
  // zeros never take effect, since `ring` fills in all three numbers.
  const draw = (dx: number, dy: number, less: number, fill: string) =>
    locks
      .map(([x = 0, y = 0, size = 0]) =>
        dot(Math.round(x + dx), Math.round(y + dy), size - less, fill),
      )
      .join('');
  // First the full locks, then a shape that closes the holes between them, and last the lights:
  // dots with a radius of 6 or 5, moved up and to the left. Any earlier, the lights would be
  // partly covered.
  return `${draw(0, 0, 0, color)}<path d="M106 100Q150 50 194 100L180 92H120Z" fill="${color}"/>${draw(-2, -3, 9, light(color, 0.16))}`;
};

/**
 * The dark sides come first, so that the swept top overlaps them and seems to stand out.
 */
const quiff = (color: string) =>
  `<path d="M95 138 92 100Q96 84 112 76L188 76Q208 86 208 106L205 138Q202 118 194 104H108Q98 118 95 138Z" fill="${shade(color, 0.35)}"/><path d="M102 106Q84 70 112 52 140 34 178 44 210 54 208 84 206 100 194 108 196 92 184 90 150 112 102 106Z" fill="${color}"/>${shine('M112 86Q122 62 154 58M130 92Q156 84 178 70', color)}`;

/**
 * The last shape is a headband. Its red is fixed, whatever the hair's colour, and it lies over the
 * strands.
 */
const flowing = (color: string) =>
  `<path d="M150 42C106 42 84 72 88 122 90 160 82 186 74 214 92 226 112 222 122 212 104 190 100 160 101 132 108 112 122 96 138 84 146 100 168 110 192 106 200 130 200 184 178 212 188 222 208 226 226 214 218 186 210 160 212 122 216 72 194 42 150 42Z" fill="${color}"/><path d="M138 84Q146 100 168 110 180 112 192 106L190 96Q164 98 148 76Z" fill="${shade(color, 0.25)}"/>${shine('M106 84Q116 62 138 56M90 196Q96 178 95 160M210 196Q204 178 205 160', color)}<path d="M88 110Q150 76 212 110L212 100Q150 64 88 100Z" fill="#FF6B7A"/>`;

/**
 * One outline goes down the outside, back up along the face and across the forehead, so the
 * strands hang on both sides without covering the face.
 */
const long = (color: string) =>
  `<path d="M150 41c-52 0-72 38-66 92 2 36-8 62-16 96 14 18 44 18 56 2-16-32-24-62-22-94 4-20 14-34 28-44 16 16 40 22 66 20 10 54 2 90-20 118 12 16 42 16 56-2-8-34-18-60-16-96 6-54-14-92-66-92Z" fill="${color}"/><path d="M130 93c16 16 40 22 66 20-2-7-6-13-11-17-20 4-40 4-55-3Z" fill="${shade(color, 0.25)}"/>${shine('M106 86Q116 62 140 55M88 204Q96 178 95 152M212 204Q204 178 205 152', color)}`;

const bob = (color: string) =>
  `<path d="M150 41C104 41 84 72 85 118L78 180Q98 200 116 188 102 160 101 124L104 114H196L199 124Q198 160 184 188 202 200 222 180L215 118C216 72 196 41 150 41Z" fill="${color}"/><path d="M101 126Q98 92 122 84H178Q202 92 199 126 188 112 176 114 164 110 150 115 136 110 124 114 112 112 101 126Z" fill="${shade(color, 0.18)}"/>${shine('M104 84Q114 62 138 55M90 170 94 134M210 170 206 134', color)}`;

/**
 * The tails are painted before the cap, which hides their upper ends, and the bows last, over the
 * joints. Their places, 88 and 212, mirror each other around 150.
 */
const tails = (color: string) =>
  `${both(`<path d="M92 112Q58 104 52 142 50 172 62 192 56 206 60 222 84 216 90 186 94 150 92 112Z" fill="${color}"/>${shine('M66 132Q62 156 70 184', color)}`)}<path d="M92 136C82 70 112 41 150 41s68 29 58 95c-4-20-12-34-26-44-14-2-24-8-32-20-8 12-18 18-32 20-14 10-22 24-26 44Z" fill="${color}"/><path d="M150 41V72" stroke="${shade(color, 0.3)}" stroke-width="4" stroke-linecap="round"/>${shine('M106 84Q114 64 132 56', color)}${bow(88, 120, 32, '#FF6B7A')}${bow(212, 120, 32, '#FF6B7A')}`;

const wavy = (color: string) =>
  `<path d="M150 41C104 41 82 72 86 114 70 124 70 144 80 154 62 166 64 188 76 196 66 212 78 232 98 228 118 232 128 216 118 200 110 186 100 160 102 134 112 116 126 104 134 84 150 104 176 112 196 112 202 150 192 184 182 200 172 216 182 232 202 228 222 232 234 212 224 196 236 188 238 166 220 154 230 144 230 124 214 114 218 72 196 41 150 41Z" fill="${color}"/><path d="M134 84Q150 104 176 112 188 114 196 112L194 100Q166 98 146 74Z" fill="${shade(color, 0.25)}"/>${shine('M106 84Q114 62 138 55M82 182Q86 172 94 170M218 182Q214 172 206 170M90 214Q92 204 100 202M210 214Q208 204 200 202', color)}`;

/** Its buns sit at the ears, below every hat. */
const dreamy = (color: string, ends: string) =>
  `${both(`${dot(84, 108, 20, color)}${stroke('M76 104Q80 96 90 98', light(color, 0.3), 4)}`)}<path d="M150 41C102 41 82 74 86 126 88 160 78 190 70 226 86 244 114 240 124 228 106 196 100 164 102 134 108 112 116 100 126 92 142 106 160 106 174 92 184 100 192 112 198 134 200 164 194 196 176 228 186 240 214 244 230 226 222 190 212 160 214 126 218 74 198 41 150 41Z" fill="${color}"/>${both(`<path d="M79 186Q74 206 70 226C86 244 114 240 124 228Q114 210 108 190 94 204 79 186Z" fill="${ends}"/>`)}<path d="M126 92Q142 106 174 92L168 80Q150 92 132 80Z" fill="${shade(color, 0.2)}"/>${shine('M110 80Q120 62 142 56', color)}${fiveStar(184, 104, 24, '#FFC857')}`;

/** The cuts that suit everybody, in any colour. */
export const cuts = { short, spiky, curls, quiff, long, bob, wavy } as const;

/**
 * The order sets the style numbers, so new styles go at the end.
 */
const boys = [
  short('#5A3620'),
  spiky('#F0B54A'),
  curls('#54384F'),
  quiff('#C4552D'),
  flowing('#7FD8E8'),
];

const girls = [
  long('#B0562C'),
  // The game calls the second style Gold, so boys' and girls' are both blond.
  tails('#F3BE5B'),
  bob('#7A4A96'),
  wavy('#7A3B28'),
  dreamy('#FF9CC6', '#A98BFF'),
];

/**
 * `map` also passes an index, which `onHead` ignores; a second parameter there would receive it,
 * here and in `faces`.
 */
export const hairs = { boy: boys.map(onHead), girl: girls.map(onHead) } as const;
