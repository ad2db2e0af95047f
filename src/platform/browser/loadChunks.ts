/**
 * A part of the code that several screens share, in a file of its own. `tools/codeSplitting.ts` makes these
 * chunks and lists them in the page, each with the numbers of the modules that need it.
 */
export interface SharedChunk {
  file: string;
  neededBy: number[];
}

declare global {
  var sharedChunks: readonly SharedChunk[] | undefined;
  var __loadBundleAsync: (file: string) => Promise<void>;
}

const importLoaded = require('expo/src/async-require/asyncRequireModule');

/**
 * What `import()` does in the browser. A module that runs before all its code has come fails for good, so its
 * own file and the shared chunks load first. What didn't load is requested again by the next `import()`.
 */
async function importWithChunks(
  module: number,
  files: Readonly<Record<number, string>> | undefined,
  name?: string,
): Promise<unknown> {
  const chunks = (globalThis.sharedChunks ?? []).filter(({ neededBy }) =>
    neededBy.includes(module),
  );
  const needed = [files?.[module], ...chunks.map(({ file }) => file)];
  await Promise.all(needed.map((file) => file && globalThis.__loadBundleAsync(file)));
  return importLoaded(module, files, name);
}

module.exports = Object.assign(importWithChunks, importLoaded);
