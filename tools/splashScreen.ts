/*
 * Rewrites the built `index.html` in place, with the background color and the path of the spinner,
 * whose file name is looked up in the build.
 */
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { colors } from '../src/config/theme';
import { UserError } from './run';

const PICTURES = 'assets/src/static/images';
const START = /<img id="start"[^>]*>/;

/** Puts the splash screen into `index.html`: the background and the spinner, which show before any script runs. */
export async function addSplashScreen(folder: string): Promise<void> {
  // A folder that can't be read counts as empty: the page then loses its start image instead of
  // pointing to a missing file.
  const files = await readdir(join(folder, PICTURES)).catch(() => []);
  const picture = files.find((file) => /^loading\..*gif$/.test(file));
  const page = join(folder, 'index.html');
  const html = await readFile(page, 'utf8');
  if (!START.test(html)) throw new UserError('The page has lost its splash screen.');
  const painted = html.replace('var(--ground)', colors.ground);
  await writeFile(
    page,
    picture
      ? painted.replace('loading.gif', `/app/${PICTURES}/${picture}`)
      : painted.replace(START, ''),
  );
}
