import { mkdir, open, readFile, rename } from 'node:fs/promises';
import { dirname } from 'node:path';
import { type Draft, produce, setAutoFreeze } from 'immer';

// Long histories would otherwise be walked through at every change.
setAutoFreeze(false);

export interface Books<State> {
  read(): State;
  /** All of the recipe's changes or, when it throws, none; on disk before the promise resolves. */
  change<Result>(recipe: (draft: Draft<State>) => Result): Promise<Result>;
}

async function readStored(file: string): Promise<unknown> {
  try {
    return JSON.parse(await readFile(file, 'utf8'));
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'ENOENT') return undefined;
    const aside = `${file}.damaged-${Date.now()}`;
    await rename(file, aside);
    console.warn(`The stored data could not be read; it was set aside as ${aside}`);
    return undefined;
  }
}

/** Written beside the old file and moved over it, so that a broken-off write loses nothing. */
async function writeWhole(file: string, text: string): Promise<void> {
  const beside = `${file}.new`;
  const handle = await open(beside, 'w');
  try {
    await handle.writeFile(text);
    await handle.sync();
  } finally {
    await handle.close();
  }
  await rename(beside, file);
}

/** Without a file the books live in memory alone. */
export async function openBooks<State extends object>(
  initial: State,
  file?: string,
): Promise<Books<State>> {
  let state = initial;
  if (file) {
    await mkdir(dirname(file), { recursive: true });
    const stored = await readStored(file);
    if (typeof stored === 'object' && stored !== null) state = { ...initial, ...stored };
  }

  let written: State = state;
  let writing: Promise<void> = Promise.resolve();
  const save = (target: string): Promise<void> => {
    writing = writing
      .catch(() => undefined)
      .then(async () => {
        if (written === state) return;
        const next = state;
        await writeWhole(target, JSON.stringify(next));
        written = next;
      });
    return writing;
  };

  return {
    read: () => state,
    async change(recipe) {
      let result!: ReturnType<typeof recipe>;
      state = produce(state, (draft) => {
        result = recipe(draft);
      });
      if (file && written !== state) await save(file);
      return result;
    },
  };
}
