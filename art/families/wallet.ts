import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { letterCoin } from '../motifs';

/** The app shows these at 30 to 40, in lists and forms. */
const kind = (letter: string, color: string) =>
  picture(40, 40, letterCoin(letter, color, { size: 40 }));

export const wallet = inFolder('src/static/images_v2/wallet', {
  'sKova.png': kind('s', colors.text),
  'aKova.png': kind('a', '#FF8F7A'),
  'bKova.png': kind('b', '#6FB4FF'),
  'lKova.png': kind('l', '#B5E35C'),
  'gKova.png': kind('g', colors.coin),
  'rKova.png': kind('r', '#FF7FB6'),
  'cKova.png': kind('c', colors.action),
  'free-icon.png': kind('D', '#C994FF'),
});
