import { type Drawing, type Family, inFolder, textFile } from './drawing';
import { fixed, gliding, type Transform, transform } from './vectorAnimation';

/*
 * Writes scenes in which pictures move, in the Lottie format. Each picture is a file of its own. Tiles,
 * the mask and the expression only say more about a scene: it looks right in players without them.
 */

const WIDTH = 1242;
const HEIGHT = 1908;
/** At 25 frames a second. Then the scene begins again. */
const FRAMES = 25;
/** The foreground runs slower by this factor, so only a part of its frames is seen. */
const STRETCH = 1.5;
const SEEN = FRAMES / STRETCH;

/** A picture whose middle lies at `position`. */
export interface Sprite extends Transform {
  picture: string;
}

/** Sprites that move together, drawn on the whole canvas. */
interface Placed extends Transform {
  group: string;
}

interface Scene {
  /** For the document and, without its ending, for the folder with the pictures. */
  name: string;
  pictures: Record<string, Drawing>;
  groups: Record<string, readonly Sprite[]>;
  /** These lists go from top to bottom. */
  foreground: readonly Placed[];
  background: readonly Sprite[];
}

const tiles = {
  ty: 5,
  nm: 'Motion Tile',
  mn: 'ADBE Tile',
  np: 3,
  ix: 1,
  en: 1,
  ef: ['Output Width', 'Output Height'].map((nm, at) => ({ ty: 0, nm, ix: at + 1, v: fixed(150) })),
};

const layer = (at: number, given: Transform) => ({
  ddd: 0,
  ind: at + 1,
  nm: `layer ${at + 1}`,
  sr: 1,
  ks: transform(given),
  ao: 0,
  ip: 0,
  op: 2 * FRAMES,
  st: 0,
  bm: 0,
});

export function pictureAnimation(scene: Scene): Family {
  const { name, pictures, groups, foreground, background } = scene;
  const pictureNames = Object.keys(pictures);
  const groupNames = Object.keys(groups);
  const sizeOf = (picture: string) => pictures[picture]?.shown ?? { width: 0, height: 0 };

  const sprite = ({ picture, ...given }: Sprite, at: number) => {
    const { width, height } = sizeOf(picture);
    const refId = `image_${pictureNames.indexOf(picture)}`;
    return { ty: 2, refId, ...layer(at, { anchor: fixed([width / 2, height / 2]), ...given }) };
  };
  const whole = { w: WIDTH, h: HEIGHT };
  const tall = { w: WIDTH, h: 2208 };
  const placed = ({ group, ...given }: Placed, at: number) => ({
    ty: 0,
    refId: `comp_${groupNames.indexOf(group) + 1}`,
    ...tall,
    ...layer(at, given),
    // Each group runs once in the frames that are seen.
    tm: { ...gliding([0, 0], [SEEN, 1]), x: "var $bm_rt = loopOut('cycle', 0);" },
  });
  const last = groupNames.length + 1;
  const document = {
    v: '5.7.1',
    fr: 25,
    ip: 0,
    op: FRAMES,
    ...whole,
    nm: name,
    ddd: 0,
    assets: [
      ...pictureNames.map((picture, at) => {
        const { width: w, height: h } = sizeOf(picture);
        return { id: `image_${at}`, w, h, u: `lottie/${name}/`, p: `img_${at}.png`, e: 0 };
      }),
      { id: 'comp_0', layers: foreground.map(placed) },
      ...groupNames.map((group, at) => ({
        id: `comp_${at + 1}`,
        layers: groups[group]?.map(sprite),
      })),
      { id: `comp_${last}`, layers: background.map(sprite) },
    ],
    layers: [
      { ty: 1, td: 1, sw: WIDTH, sh: HEIGHT, sc: '#000000', ...layer(0, {}) },
      { ty: 0, refId: 'comp_0', tt: 1, ef: [tiles], ...tall, ...layer(1, {}), sr: STRETCH },
      { ty: 0, refId: `comp_${last}`, ef: [tiles], ...whole, ...layer(2, {}) },
    ],
    markers: [],
  };
  const files = Object.values(pictures).map((drawing, at) => [`${name}/img_${at}.png`, drawing]);
  return inFolder('src/views/velmo/static/lottie', {
    ...Object.fromEntries(files),
    [`${name}.json`]: textFile(JSON.stringify(document)),
  });
}
