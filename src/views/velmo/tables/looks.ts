/*
 * Builds the rows for faces, hair and skin, one for each kind, gender and style, with pictures
 * found by a name made from the kind and the id.
 */
import { GENDERS, LOOKS, type Look, lookId } from '@/config/game/gameIds';
import type { BeautyPartRow } from '@/store/game/content';
import * as lookPictures from './lookPictures';
import { pictureFinder } from './pictureFinder';

const picture = pictureFinder(lookPictures);

/** The styles of each kind, the same for boys and girls. */
const STYLE_NAMES: Readonly<Record<Look, readonly string[]>> = {
  face: ['Calm', 'Cheerful', 'Cheeky', 'Stylish', 'Star'],
  hair: ['Classic', 'Gold', 'Midnight', 'Auburn', 'Fantasy'],
  skin: ['Peach', 'Ivory', 'Honey', 'Umber', 'Cocoa'],
};

export const BEAUTY_PARTS: readonly BeautyPartRow[] = LOOKS.flatMap((look) =>
  Object.values(GENDERS).flatMap((gender) =>
    STYLE_NAMES[look].map((name, at) => {
      // Styles count from 1 and the index from 0, so `Calm` is style 1. Reordering the names would
      // give existing ids other names.
      const id = lookId(look, gender, at + 1);
      return {
        id,
        name,
        imageUrl: picture(`${look}${id}`),
        imageEquip: picture(`${look}${id}Equip`),
        type: look,
        value: gender,
      };
    }),
  ),
);
