import { skin, skins } from '../character/body';
import { faces } from '../character/faces';
import { hairs } from '../character/hair';
import { shirts } from '../character/shirts';
import { footwear } from '../character/shoes';
import { pants } from '../character/trousers';
import { inFolder, picture } from '../drawing';

/** A whole figure, cut narrowly out of the layers' canvas. */
const card = (...layers: (string | undefined)[]) =>
  picture(240, 729.6, `<g transform="translate(-30 100)">${layers.join('')}</g>`, 1.4);

export const character = inFolder('src/views/velmo/static/beauty', {
  'boy/boy.png': card(
    skin(skins.peach, 'boy'),
    faces.boy[0],
    hairs.boy[0],
    pants[1],
    footwear[1],
    shirts[1],
  ),
  'girl/girl_1.png': card(
    skin(skins.ivory, 'girl'),
    faces.girl[0],
    hairs.girl[0],
    pants[12],
    footwear[10],
    shirts[10],
  ),
});
