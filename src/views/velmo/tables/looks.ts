import { GENDERS, type Gender, LOOKS, type Look, lookId } from '@/config/game/gameIds';
import type { BeautyPartRow } from '@/store/game/content';
import * as lookPictures from './lookPictures';
import { pictureFinder } from './pictureFinder';

const picture = pictureFinder(lookPictures);

/** The styles of each kind, the same for boys and girls. */
const STYLE_NAMES: Readonly<Record<Look, readonly string[]>> = {
  face: ['Friendly', 'Cheerful', 'Cool', 'Dreamy', 'Brave'],
  hair: ['Chestnut', 'Gold', 'Copper', 'Raven', 'Violet'],
  skin: ['Ivory', 'Peach', 'Honey', 'Bronze', 'Cocoa'],
};

const partsOf = (look: Look, kind: string, who: 'boy' | 'girl', gender: Gender): BeautyPartRow[] =>
  STYLE_NAMES[look].map((name, at) => ({
    id: lookId(look, gender, at + 1),
    name,
    imageUrl: picture(`${who}${kind}${at + 1}`),
    imageEquip: picture(`${who}${kind}Equip${at + 1}`),
    type: look,
    value: gender,
  }));

export const BEAUTY_PARTS: readonly BeautyPartRow[] = LOOKS.flatMap((look) => {
  const kind = look.charAt(0).toUpperCase() + look.slice(1);
  return [...partsOf(look, kind, 'boy', GENDERS.boy), ...partsOf(look, kind, 'girl', GENDERS.girl)];
});
