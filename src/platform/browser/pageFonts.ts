import { fontFamily, fontWeight } from '@/config/theme';
import regular from '@/static/fonts/Outfit-400.ttf';
import strong from '@/static/fonts/Outfit-600.ttf';
import bold from '@/static/fonts/Outfit-700.ttf';

const face = (weight: string, file: string) => `@font-face {
  font-family: ${fontFamily}; font-weight: ${weight}; font-display: swap; src: url(${file});
}`;

// Until the files have loaded, texts are shown in a font of the system.
const sheet = document.createElement('style');
sheet.textContent = [
  face(fontWeight.regular, regular),
  face(fontWeight.strong, strong),
  face(fontWeight.bold, bold),
].join('\n');
document.head.append(sheet);
