import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { families } from './families';
import { updateOutputs } from './outputs';

/** When one of these files changes, every picture is drawn again: they decide how files are written. */
const tool = ['drawing.ts', 'png.ts', 'gif.ts', 'fonts/addGlyphs.ts'];

/** Draws the pictures, animations and fonts whose source changed since the last run. */
export function drawAll(): Promise<{ drawn: number; kept: number }> {
  return updateOutputs({
    root: join(__dirname, '..'),
    record: 'build/art.json',
    files: Object.assign({}, ...Object.values(families)),
    tool: tool.map((file) => readFileSync(join(__dirname, file), 'utf8')).join(''),
  });
}

if (require.main === module) {
  drawAll().then(({ drawn, kept }) => console.log(`Pictures: ${drawn} drawn, ${kept} unchanged.`));
}
