import { existsSync } from 'node:fs';
import { mkdir, open, readFile, rename } from 'node:fs/promises';
import { dirname } from 'node:path';
import { createDraft, finishDraft, setAutoFreeze } from 'immer';

// Long histories would otherwise be walked through at every change.
setAutoFreeze(false);

export interface Books<State> {
  read(): State;
  /**
   * All of the recipe's changes or, when it throws or the disk refuses them, none; on disk before
   * the promise resolves. One change follows the other. Nothing of the draft outlives the recipe.
   */
  change<Result>(recipe: (draft: State) => Result): Promise<Result>;
}

function storedIn(text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null && !Array.isArray(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

async function readStored(file: string): Promise<object | undefined> {
  if (!existsSync(file)) return undefined;
  const stored = storedIn(await readFile(file, 'utf8'));
  if (stored) return stored;
  const aside = `${file}.damaged-${Date.now()}`;
  await rename(file, aside);
  console.warn(`The stored data could not be read; it was set aside as ${aside}`);
  return undefined;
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
    state = { ...initial, ...(await readStored(file)) };
  }

  let last: Promise<unknown> = Promise.resolve();
  return {
    read: () => state,
    change(recipe) {
      const turn = last.then(async () => {
        const draft = createDraft(state);
        const result = recipe(draft as State);
        const next = finishDraft(draft) as State;
        if (next !== state) {
          if (file) await writeWhole(file, JSON.stringify(next));
          state = next;
        }
        return result;
      });
      last = turn.catch(() => undefined);
      return turn;
    },
  };
}
