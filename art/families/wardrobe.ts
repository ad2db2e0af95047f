import { ITEM_IDS } from '@/config/game/gameIds';
import { CANVAS, head, layer, skin, skins } from '../character/body';
import { faces } from '../character/faces';
import { hairs } from '../character/hair';
import { hats } from '../character/hats';
import { inHand } from '../character/held';
import { shirts } from '../character/shirts';
import { footwear } from '../character/shoes';
import { pants } from '../character/trousers';
import { closeUp, type Family, inFolder } from '../drawing';

/** Lists and shops show these in squares. */
const LISTED = 80;

const alone = (drawn: string) => closeUp(LISTED, CANVAS, drawn);

/** A head that only carries something. */
const dummy = head('#5C64A8');

function looks(gender: 'boy' | 'girl'): Family {
  const files: Family = {};
  const add = (look: string, style: number, worn: string, listed: string) => {
    files[`${look}/${look}_${style + 1}.png`] = alone(listed);
    files[`${look}/${look}Equip_${style + 1}.png`] = layer(worn);
  };
  faces[gender].forEach((face, style) => {
    add('face', style, face, head(skins.peach) + face);
  });
  hairs[gender].forEach((hair, style) => {
    add('hair', style, hair, dummy + hair);
  });
  Object.values(skins).forEach((color, style) => {
    add('skin', style, skin(color, gender), head(color));
  });
  return inFolder(gender, files);
}

function items(stem: string, ids: readonly number[], drawn: readonly string[]): Family {
  const files: Family = {};
  ids.forEach((id, at) => {
    const worn = drawn[at] ?? '';
    files[`${stem}${id}.png`] = layer(worn);
    files[`${stem}${id}-store.png`] = alone(worn);
  });
  return files;
}

const weapons: Family = {};
ITEM_IDS.glove.forEach((id, at) => {
  const held = inHand[at];
  if (!held) return;
  weapons[`weapons${id}.png`] = layer(held.boy);
  weapons[`weapons${id}-girl.png`] = layer(held.girl);
  weapons[`weapons${id}-store.png`] = alone(held.alone);
});

export const wardrobe: Family = {
  ...inFolder('src/views/velmo/static/beauty', { ...looks('boy'), ...looks('girl') }),
  ...inFolder('src/views/velmo/static/items/item', {
    ...items('clothes', ITEM_IDS.shirt, shirts),
    ...items('clothes', ITEM_IDS.pant, pants),
    ...items('shoes', ITEM_IDS.shoes, footwear),
    ...items('hat', ITEM_IDS.hat, hats),
    ...weapons,
  }),
};
