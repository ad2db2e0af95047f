/** Code that several screens share, with the modules that need it. The page lists these parts. */
export interface SharedPart {
  file: string;
  neededBy: number[];
}

declare global {
  var sharedParts: readonly SharedPart[] | undefined;
  var __loadBundleAsync: (file: string) => Promise<void>;
}

const importLoaded = require('expo/src/async-require/asyncRequireModule');

/**
 * What `import()` does in the browser. A module that runs before all its code has come fails for good,
 * so its own file and the shared parts load first. Whatever didn't load is asked for again next time.
 */
async function importCode(
  module: number,
  files: Readonly<Record<number, string>> | undefined,
  name?: string,
): Promise<unknown> {
  const parts = (globalThis.sharedParts ?? []).filter(({ neededBy }) => neededBy.includes(module));
  const needed = [files?.[module], ...parts.map(({ file }) => file)];
  await Promise.all(needed.map((file) => file && globalThis.__loadBundleAsync(file)));
  return importLoaded(module, files, name);
}

module.exports = Object.assign(importCode, importLoaded);
