import { skin, skins } from '../character/body';
import { faces } from '../character/faces';
import { hairs } from '../character/hair';
import { hats } from '../character/hats';
import { shirts } from '../character/shirts';
import { shoes } from '../character/shoes';
import { pants } from '../character/trousers';
import { inFolder, picture } from '../drawing';

/** A whole figure, cut narrowly out of the layers' canvas, with room for a name below it. */
const card = (...layers: (string | undefined)[]) =>
  picture(232, 705.28, `<g transform="translate(-34 30)">${layers.join('')}</g>`, 1.4);

/** Everyone begins in the first clothes of their row, and so do these two. */
export const character = inFolder('src/views/velmo/static/beauty', {
  'boy/boy.png': card(
    skin(skins.peach),
    faces.boy[0],
    hairs.boy[0],
    pants[0],
    hats[0],
    shoes[0]?.worn,
    shirts[0]?.worn,
  ),
  'girl/girl_1.png': card(
    skin(skins.peach),
    faces.girl[0],
    hairs.girl[0],
    pants[9],
    hats[9],
    shoes[9]?.worn,
    shirts[9]?.worn,
  ),
});
