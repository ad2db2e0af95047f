import { fontFamily, fontWeight } from '@/config/theme';
import regular from '@/static/fonts/Outfit-400.ttf';
import strong from '@/static/fonts/Outfit-600.ttf';
import bold from '@/static/fonts/Outfit-700.ttf';

const face = (weight: string, file: string) => `@font-face {
  font-family: ${fontFamily}; font-weight: ${weight}; font-display: swap; src: url(${file});
}`;

// Texts stand there in the system's font until the file has come.
const sheet = document.createElement('style');
sheet.textContent = [
  face(fontWeight.regular, regular),
  face(fontWeight.strong, strong),
  face(fontWeight.bold, bold),
].join('\n');
document.head.append(sheet);
