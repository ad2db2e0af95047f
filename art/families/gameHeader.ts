import { colors } from '@/config/theme';
import { inFolder, picture } from '../drawing';
import { mark } from '../motifs';
import { place } from '../svg';

export const gameHeader = inFolder('src/views/velmo/static/images', {
  // The way from the game to the rest of the app.
  'quandrel-header.png': picture(
    40,
    40,
    `<rect x=".750" y=".750" width="38.500" height="38.500" rx="12" fill="${colors.card}" stroke="${colors.line}" stroke-width="1.500"/>${place(mark(), { x: 9.5, y: 10, size: 21 })}`,
  ),
});
