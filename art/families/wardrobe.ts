import { ITEM_IDS } from '@/config/game/gameIds';
import { both, bust, CANVAS, head, layer, onHead, skin, skins } from '../character/body';
import { shade } from '../character/fabric';
import { faces, resting } from '../character/faces';
import { hairs } from '../character/hair';
import { hats } from '../character/hats';
import { held } from '../character/held';
import { shirts } from '../character/shirts';
import { leftShoes, shoePair } from '../character/shoes';
import { pants } from '../character/trousers';
import { closeUp, type Family, inFolder } from '../drawing';
import { mix } from '../svg';

/** Lists and shops show these in squares. */
const LISTED = 80;

const alone = (drawn: string) => closeUp(LISTED, CANVAS, drawn);

/** A face needs no ears. */
const disc = onHead(`<circle cx="150" cy="138" r="60" fill="${skins.peach}"/>`);

/** A head that only carries something. */
const dummy = head('#5C64A8');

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
    const color = gender === 'girl' ? mix(tone, '#FF8F8A', 0.12) : tone;
    add('skin', style, skin(color), bust(color) + resting(shade(color, 0.35), gender));
  });
  return inFolder(gender, files);
}

function items(
  stem: string,
  ids: readonly number[],
  drawn: readonly string[],
  worn = (one: string) => one,
  shown = worn,
): Family {
  const files: Family = {};
  ids.forEach((id, at) => {
    const one = drawn[at] ?? '';
    files[`${stem}${id}.png`] = layer(worn(one));
    files[`${stem}${id}-store.png`] = alone(shown(one));
  });
  return files;
}

const weapons: Family = {};
ITEM_IDS.glove.forEach((id, at) => {
  const { boy = '', girl = '', alone: thing = '' } = held[at] ?? {};
  weapons[`weapons${id}.png`] = layer(boy);
  weapons[`weapons${id}-girl.png`] = layer(girl);
  weapons[`weapons${id}-store.png`] = alone(thing);
});

export const wardrobe: Family = {
  ...inFolder('src/views/velmo/static/beauty', { ...looks('boy'), ...looks('girl') }),
  ...inFolder('src/views/velmo/static/items/item', {
    ...items('clothes', ITEM_IDS.shirt, shirts),
    ...items('clothes', ITEM_IDS.pant, pants),
    ...items('shoes', ITEM_IDS.shoes, leftShoes, both, shoePair),
    ...items('hat', ITEM_IDS.hat, hats),
    ...weapons,
  }),
};
