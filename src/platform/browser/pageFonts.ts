import { fontFamily, fontWeight } from '@/config/theme';
import regular from '@/static/fonts/Outfit-400.ttf';
import strong from '@/static/fonts/Outfit-600.ttf';
import bold from '@/static/fonts/Outfit-700.ttf';

/** Shown until our own font has loaded. Browsers would take one with serifs. */
const SYSTEM_FONTS = ['Roboto', 'Helvetica Neue', 'Segoe UI', 'Arial', 'DejaVu Sans']
  .map((name) => `local("${name}")`)
  .join(', ');

/** Of two faces for the same weight the later one counts, once it has loaded. */
const face = (weight: string, file: string) => `
@font-face { font-family: ${fontFamily}; font-weight: ${weight}; src: ${SYSTEM_FONTS}; }
@font-face {
  font-family: ${fontFamily}; font-weight: ${weight}; font-display: swap; src: url(${file});
}`;

const sheet = document.createElement('style');
sheet.textContent = [
  face(fontWeight.regular, regular),
  face(fontWeight.strong, strong),
  face(fontWeight.bold, bold),
].join('\n');
document.head.append(sheet);
