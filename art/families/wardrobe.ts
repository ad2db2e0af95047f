import { GENDERS, ITEM_IDS, LOOK_STYLES } from '@/config/game/gameIds';
import { layer, skin, skins } from '../character/body';
import { shirt, skirt, sneakers, trousers } from '../character/clothes';
import { boyFace, girlFace, longHair, shortHair } from '../character/looks';
import { type Drawing, inFolder, picture } from '../drawing';

const tones = [
  '#3CE0B4',
  '#FF6B7A',
  '#8B6CFF',
  '#FFC857',
  '#6FB4FF',
  '#F4F5FF',
  '#E3A06B',
  '#A9AEDC',
  '#5FC46B',
];
const tone = (at: number) => tones[at % tones.length] ?? '#3CE0B4';
const hat = (color: string) =>
  `<path d="M94 66q4-52 58-52t56 52z" fill="${color}"/><path d="M88 62h128q22 2 30 14-30-4-158 0z" fill="${color}"/>`;
const wand = (color: string) =>
  `<path d="M236 366 280 230" stroke="${color}" stroke-width="10" stroke-linecap="round"/>`;

/** A square cut out of the layers' canvas. */
const cutOut = (drawn: string, x: number, y: number, size: number) =>
  picture(size, size, `<g transform="translate(${-x} ${-y})">${drawn}</g>`, 270 / size);

const files: Record<string, Drawing> = {};
for (const gender of Object.keys(GENDERS))
  for (let style = 1; style <= LOOK_STYLES; style++) {
    const color = tone(style);
    const looks = {
      face: gender === 'boy' ? boyFace('#5A3620') : girlFace('#5A3620'),
      hair: gender === 'boy' ? shortHair(color) : longHair(color),
      skin: skin(Object.values(skins)[style - 1] ?? skins.peach),
    };
    for (const [look, drawn] of Object.entries(looks)) {
      files[`beauty/${gender}/${look}/${look}_${style}.png`] = cutOut(drawn, 70, 0, 160);
      files[`beauty/${gender}/${look}/${look}Equip_${style}.png`] = layer(drawn);
    }
  }

const item = (name: string, drawn: string, x: number, y: number, size: number) => {
  files[`items/item/${name}.png`] = layer(drawn);
  files[`items/item/${name}-store.png`] = cutOut(drawn, x, y, size);
};
ITEM_IDS.shirt.forEach((id, at) => item(`clothes${id}`, shirt(tone(at)), 50, 170, 200));
ITEM_IDS.pant.forEach((id, at) =>
  item(`clothes${id}`, id < 250 ? trousers(tone(at)) : skirt(tone(at)), 50, 310, 200),
);
ITEM_IDS.shoes.forEach((id, at) => item(`shoes${id}`, sneakers(tone(at), '#F4F5FF'), 60, 430, 180));
ITEM_IDS.hat.forEach((id, at) => item(`hat${id}`, hat(tone(at)), 70, 0, 180));
ITEM_IDS.glove.forEach((id, at) => {
  item(`weapons${id}`, wand(tone(at)), 180, 220, 160);
  files[`items/item/weapons${id}-girl.png`] = layer(wand(tone(at)));
});

export const wardrobe = inFolder('src/views/velmo/static', files);
