import { existsSync } from 'node:fs';
import { mkdir, open, readFile, rename } from 'node:fs/promises';
import { dirname } from 'node:path';
import { createDraft, finishDraft, setAutoFreeze } from 'immer';

// Freezing would walk through all histories at every change, and they grow long.
setAutoFreeze(false);

/** The data of all services. It is kept in memory, and every change is also written to a file. */
export interface StateStore<State> {
  read(): State;
  /**
   * Makes the recipe's changes and writes them to disk before the promise resolves. When the recipe
   * throws, or the disk fails, nothing changes. Recipes run one after the other, and must not keep
   * parts of the draft, which can't be read afterwards.
   */
  update<Result>(recipe: (draft: State) => Result): Promise<Updated<Result>>;
  /** Resolves once nothing is left to write. */
  idle(): Promise<void>;
}

export interface Updated<Result> {
  result: Result;
  /** False if the recipe has only read. */
  hasChanged: boolean;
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

/** Writes a new file and moves it over the old one, so that a crash in between loses nothing. */
async function writeWhole(file: string, text: string): Promise<void> {
  const beside = `${file}.new`;
  // Only for this user of the machine: it holds the sessions of all accounts.
  const handle = await open(beside, 'w', 0o600);
  try {
    await handle.writeFile(text);
    await handle.sync();
  } finally {
    await handle.close();
  }
  await rename(beside, file);
}

/** Opens the data in the file. Without a file the data is only kept in memory. */
export async function openStateStore<State extends object>(
  initial: State,
  file?: string,
): Promise<StateStore<State>> {
  let state = initial;
  if (file) {
    await mkdir(dirname(file), { recursive: true });
    state = { ...initial, ...(await readStored(file)) };
  }

  let last: Promise<void> = Promise.resolve();
  return {
    read: () => state,
    update(recipe) {
      const turn = last.then(async () => {
        const draft = createDraft(state);
        const result = recipe(draft as State);
        const next = finishDraft(draft) as State;
        const hasChanged = next !== state;
        if (hasChanged && file) await writeWhole(file, JSON.stringify(next));
        state = next;
        return { result, hasChanged };
      });
      last = turn.then(
        () => undefined,
        () => undefined,
      );
      return turn;
    },
    idle: () => last,
  };
}
