import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Family } from './drawing';
import { families } from './families';
import { updateOutputs } from './outputs';

/** When one of these files changes, every picture is drawn again: they decide how files are written. */
const tool = ['drawing.ts', 'png.ts', 'gif.ts', 'fonts/addGlyphs.ts'];

/** Declares each picture by its path: the type check then refuses the import of any other. */
function declarationsOf(pictures: Family): Family {
  const source = Object.keys(pictures)
    .filter((file) => /\.(png|gif)$/.test(file))
    .map(
      (file) => `declare module '${file.replace('src/', '@/')}' {
  const picture: import('react-native').ImageSourcePropType;
  export default picture;
}
`,
    )
    .join('');
  return { 'src/static/pictures.d.ts': { source, draw: async () => Buffer.from(source) } };
}

/** Draws the pictures, animations and fonts whose source changed since the last run. */
export function drawAll(): Promise<{ drawn: number; kept: number }> {
  const files: Family = Object.assign({}, ...Object.values(families));
  return updateOutputs({
    root: join(__dirname, '..'),
    record: 'build/art.json',
    files: { ...files, ...declarationsOf(files) },
    tool: tool.map((file) => readFileSync(join(__dirname, file), 'utf8')).join(''),
  });
}

if (require.main === module) {
  drawAll().then(({ drawn, kept }) => console.log(`Pictures: ${drawn} drawn, ${kept} unchanged.`));
}
