/*
 * Makes the layers an avatar wears and the small pictures that lists and shops show for them. Each
 * look or item yields a layer on the full canvas and a close-up, and weapons get separate layers
 * for boys and girls. File names join a style number or a game id to artwork by position alone, so
 * the order of the drawing lists has to match that of the ids.
 */
import { ITEM_IDS } from '@/config/game/gameIds';
import { bust, CANVAS, type Garment, head, layer, onHead, skin, skins } from '../character/body';
import { shade } from '../character/fabric';
import { faces, resting } from '../character/faces';
import { hairs } from '../character/hair';
import { hats } from '../character/hats';
import { held } from '../character/held';
import { shirts } from '../character/shirts';
import { shoes } from '../character/shoes';
import { pants } from '../character/trousers';
import { closeUp, type Family, inFolder } from '../drawing';
import { mix } from '../svg';

/** The side of the squares in which lists and shops show single things. */
const LISTED = 80;

/**
 * Takes a drawing in the coordinates of `CANVAS`, so the same artwork can serve as layer and as
 * close-up.
 */
const alone = (drawn: string) => closeUp(LISTED, CANVAS, drawn);

/** Carries the faces of the list, which have no head of their own. */
const disc = onHead(`<circle cx="150" cy="138" r="60" fill="${skins.peach}"/>`);

/** Shows nothing but a skin colour. */
const sleeper = (color: string, gender: 'boy' | 'girl') =>
  `<path d="M76 268Q78 216 122 212L134 204H166L178 212Q222 216 224 268 150 284 76 268Z" fill="${color}"/>${bust(color)}${resting(shade(color, 0.35), gender)}`;

/** Carries the hair styles of the list. */
const dummy = head('#5C64A8');

/**
 * Style numbers come from the position in each list, counted from 1: the first hair gives
 * `hair/hair_1.png` and `hair/hairEquip_1.png`. Inserting an entry in the middle renumbers those
 * after it.
 */
function looks(gender: 'boy' | 'girl'): Family {
  const files: Family = {};
  const add = (look: string, style: number, worn: string, listed: string) => {
    files[`${look}/${look}_${style + 1}.png`] = alone(listed);
    files[`${look}/${look}Equip_${style + 1}.png`] = layer(worn);
  };
  faces[gender].forEach((face, style) => {
    add('face', style, face, disc + face);
  });
  hairs[gender].forEach((hair, style) => {
    add('hair', style, hair, dummy + hair);
  });
  Object.values(skins).forEach((tone, style) => {
    // Girls get each tone with a touch of pink, and the same colour goes into the layer and the
    // list picture.
    const color = gender === 'girl' ? mix(tone, '#FF8F8A', 0.12) : tone;
    add('skin', style, skin(color), sleeper(color, gender));
  });
  return inFolder(gender, files);
}

/**
 * Runs over the ids, not the drawings. An id without a drawing still gets both files, with nothing
 * drawn in them, and drawings beyond the last id are left out.
 */
function items(stem: string, ids: readonly number[], drawn: readonly Garment[]): Family {
  const files: Family = {};
  ids.forEach((id, at) => {
    const { worn = '', listed = '' } = drawn[at] ?? {};
    files[`${stem}${id}.png`] = layer(worn);
    files[`${stem}${id}-store.png`] = alone(listed);
  });
  return files;
}

/** For trousers and hats, whose inside never shows. */
const unchanged = (drawn: readonly string[]) => drawn.map((one) => ({ worn: one, listed: one }));

const weapons: Family = {};
ITEM_IDS.glove.forEach((id, at) => {
  // `alone` is renamed because that name belongs to the close-up function here.
  const { boy = '', girl = '', alone: thing = '' } = held[at] ?? {};
  weapons[`weapons${id}.png`] = layer(boy);
  weapons[`weapons${id}-girl.png`] = layer(girl);
  weapons[`weapons${id}-store.png`] = alone(thing);
});

/**
 * Shirts and trousers share the stem `clothes`, so their ids must differ, or the trousers would
 * replace the shirts.
 */
export const wardrobe: Family = {
  ...inFolder('src/views/velmo/static/beauty', { ...looks('boy'), ...looks('girl') }),
  ...inFolder('src/views/velmo/static/items/item', {
    ...items('clothes', ITEM_IDS.shirt, shirts),
    ...items('clothes', ITEM_IDS.pant, unchanged(pants)),
    ...items('shoes', ITEM_IDS.shoes, shoes),
    ...items('hat', ITEM_IDS.hat, unchanged(hats)),
    ...weapons,
  }),
};
