import { colors } from '@/config/theme';
import { skin, skins } from '../character/body';
import { shirt, skirt, sneakers, trousers } from '../character/clothes';
import { boyFace, girlFace, longHair, shortHair } from '../character/looks';
import { inFolder, picture } from '../drawing';
import { emoji } from '../svg';

/** A whole figure, cut narrowly out of the layers' canvas. */
const card = (...layers: string[]) =>
  picture(212, 644.48, `<g transform="translate(-44 62)">${layers.join('')}</g>`, 1.56);

const diamond = `<path d="M128 256 150 228 172 256 150 288Z" fill="${colors.text}" opacity=".9"/>`;

export const character = inFolder('src/views/velmo/static/beauty', {
  'boy/boy.png': card(
    skin(skins.peach),
    boyFace('#5A3620'),
    shortHair('#5A3620'),
    trousers('#4D5BD1'),
    sneakers(colors.text, colors.danger),
    shirt(colors.action, diamond),
  ),
  'girl/girl_1.png': card(
    skin(skins.ivory),
    girlFace('#7A3B1E'),
    longHair('#A8522A'),
    skirt(colors.second),
    sneakers(colors.text, colors.coin),
    shirt(colors.danger, emoji('sparkles', { x: 126, y: 232, size: 48 })),
  ),
});
