import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { colors } from '../src/config/theme';
import { Trouble } from './run';

const PICTURES = 'assets/src/static/images';
/** What late screens share, and the script behind it that starts the app. */
const SHARED_THEN_START =
  /(<script src="[^"]*__common-[^"]*" defer><\/script>)(<script [^>]*><\/script>)/;
const START = /<img id="start"[^>]*>/;

/** Gives the page the theme's ground and the app's own first picture, which show before any script. */
export async function finishFirstPage(folder: string): Promise<void> {
  const files = await readdir(join(folder, PICTURES)).catch(() => []);
  const picture = files.find((file) => /^loading\..*gif$/.test(file));
  const page = join(folder, 'index.html');
  const html = await readFile(page, 'utf8');
  if (!START.test(html)) throw new Trouble('The page has lost its first picture.');
  const painted = html.replace('var(--ground)', colors.ground).replace(SHARED_THEN_START, '$2$1');
  await writeFile(
    page,
    picture
      ? painted.replace('loading.gif', `/app/${PICTURES}/${picture}`)
      : painted.replace(START, ''),
  );
}

const SCRIPTS = '_expo/static/js/web';
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/** Has browsers compile the scripts while they arrive, not function by function once the app waits. */
export async function compileAhead(folder: string): Promise<void> {
  for (const name of await readdir(join(folder, SCRIPTS))) {
    if (!name.endsWith('.js')) continue;
    const file = join(folder, SCRIPTS, name);
    await writeFile(file, COMPILE_AHEAD + (await readFile(file, 'utf8')));
  }
}
