import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { families } from './families';
import { updateOutputs } from './outputs';

/** After a change of these everything is drawn anew. */
const tool = ['drawing.ts', 'png.ts', 'gif.ts', 'fonts/addGlyphs.ts'];

/** Brings all pictures, animations and fonts of the app up to date with their sources. */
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
