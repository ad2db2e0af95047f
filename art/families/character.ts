import { skin, skins } from '../character/body';
import { faces } from '../character/faces';
import { hairs } from '../character/hair';
import { hats } from '../character/hats';
import { shirts } from '../character/shirts';
import { shoes } from '../character/shoes';
import { pants } from '../character/trousers';
import { inFolder, picture } from '../drawing';

/** A character on a high card. The free space at its foot is for the name, which the app writes. */
const card = (...layers: (string | undefined)[]) =>
  picture(232, 705.28, `<g transform="translate(-34 30)">${layers.join('')}</g>`, 2);

/** The two characters to choose from, in the clothes that a new player gets. */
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
