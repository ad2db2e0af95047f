/*
 * Makes three weights of one font, each from an Outfit file and the unit signs for its weight,
 * which are added when the font is drawn.
 */
import { readFileSync } from 'node:fs';
import { type Drawing, inFolder } from '../drawing';
import { addGlyphs } from '../fonts/addGlyphs';
import { outfitFile, type Weight } from '../fonts/outfit';
import { unitSigns } from '../fonts/signs';

function outfitWithSigns(weight: Weight): Drawing {
  const font = readFileSync(outfitFile(weight));
  const signs = unitSigns(weight);
  // The source holds both inputs, font and signs; latin1 turns each byte into one character, so
  // none gets lost.
  return {
    source: font.toString('latin1') + JSON.stringify(signs),
    draw: async () => addGlyphs(font, signs),
  };
}

export const fonts = inFolder('src/static/fonts', {
  'Outfit-400.ttf': outfitWithSigns(400),
  'Outfit-600.ttf': outfitWithSigns(600),
  'Outfit-700.ttf': outfitWithSigns(700),
});
