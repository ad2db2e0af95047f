import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

export const SCRIPTS = '_expo/static/js/web';
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/** Marks the scripts, so that browsers compile them while they download, not each function at its first call. */
export async function compileAhead(folder: string): Promise<void> {
  for (const name of await readdir(join(folder, SCRIPTS))) {
    if (!name.endsWith('.js')) continue;
    const file = join(folder, SCRIPTS, name);
    await writeFile(file, COMPILE_AHEAD + (await readFile(file, 'utf8')));
  }
}

const COMPRESSIBLE = /\.(m?js|ttf|wasm|ico|pbf)$/;
const brotli = promisify(brotliCompress);

/** Adds a compressed copy of each file, which the services send to browsers that can unpack it. */
export async function compress(folder: string): Promise<void> {
  const names = await readdir(folder, { recursive: true });
  const files = names.filter((name) => COMPRESSIBLE.test(name)).map((name) => join(folder, name));
  await Promise.all(
    files.map(async (file) => writeFile(`${file}.br`, await brotli(await readFile(file)))),
  );
}
