import { createHash } from 'node:crypto';
import { join } from 'node:path';
import type { SharedChunk } from '../src/platform/browser/loadChunks';

/**
 * Code splitting for the browser, where each screen that opens later has a file of its own. Expo's build puts
 * the code that several of them need into one shared chunk, which grows with every screen. This splits that
 * chunk by what the user comes to first, so that the sign-in page doesn't wait for the code of later screens.
 * `src/platform/browser/loadChunks.ts` loads each chunk before the first module that needs it.
 */

/**
 * The names of the chunks, each with the modules of the app that it is for. It holds the shared code that they
 * need and that no earlier chunk has. All that is left goes into one more chunk.
 */
type ChunkEntries = Readonly<Record<string, readonly string[]>>;

export const CHUNK_ENTRIES: ChunkEntries = {
  signInPage: ['src/app/Main.tsx', 'src/views/signin/SignInNavigator.tsx'],
  signingIn: [
    'src/views/signin/service/signInService.ts',
    'src/store/rootSaga.ts',
    'node_modules/expo-sqlite/build/index.js',
  ],
  game: [
    'src/views/velmo/entrance/GameRoot.tsx',
    'src/views/velmo/navigator/GameNavigator.tsx',
    'src/views/velmo/home/GameHomeScreen.tsx',
    'src/views/velmo/inventory/InventoryScreen.tsx',
    'src/views/velmo/spin/SpinScreen.tsx',
    'src/views/velmo/fight/FightScreen.tsx',
    'src/views/velmo/activity/ActivityScreen.tsx',
  ],
};
const LAST_CHUNK = 'laterScreens';
export const CHUNKS: readonly string[] = [...Object.keys(CHUNK_ENTRIES), LAST_CHUNK];

interface Dependency {
  absolutePath?: string;
  /** Says how the module loads later: by `import()`, or in a worker. */
  data: { data: { asyncType: string | null } };
}

type Modules = ReadonlyMap<string, { dependencies: ReadonlyMap<string, Dependency> }>;

interface OutputFile {
  type: string;
  filename: string;
  originFilename: string;
  source: string;
  metadata: { isAsync?: boolean; requires?: string[]; modulePaths?: string[] };
}

interface Options {
  projectRoot: string;
  createModuleId: (path: string) => number;
}

/** Metro's last step, which writes the files. A phone and the development server get one string. */
export type Serializer = (
  entry: string,
  preamble: unknown,
  graph: { dependencies: Modules },
  options: Options,
) => Promise<string | { artifacts?: OutputFile[] }>;

const dependenciesOf = (modules: Modules, path: string) => [
  ...(modules.get(path)?.dependencies.values() ?? []),
];

/** The modules, and all others that must be there before they run. */
function withNeeds(modules: Modules, starts: readonly string[]): ReadonlySet<string> {
  const found = new Set(starts);
  // The loop also comes to the paths that it adds.
  for (const path of found) {
    for (const { absolutePath, data } of dependenciesOf(modules, path)) {
      if (absolutePath && !data.data.asyncType) found.add(absolutePath);
    }
  }
  return found;
}

/** The modules that the app loads by `import()`. */
function importedModules(modules: Modules): string[] {
  const paths = [...modules.keys()]
    .flatMap((path) => dependenciesOf(modules, path))
    .map(({ absolutePath, data }) => (data.data.asyncType === 'async' ? absolutePath : undefined));
  return [...new Set(paths)].filter((path) => path !== undefined);
}

/** Begins the warning about a build that stays as Expo made it. */
export const NOT_SPLIT =
  'The app will start more slowly, since its shared code could not be split:';

/** The code of each module in a file. They stand there by number, each beginning on a new line. */
function piecesOf({ source, metadata }: OutputFile, numberOf: Options['createModuleId']) {
  const paths = [...(metadata.modulePaths ?? [])].sort((a, b) => numberOf(a) - numberOf(b));
  const codes = source.split(/\n(?=__d\()/);
  const pieces = paths.map((path, index) => ({ path, code: codes[index] ?? '' }));
  const fits = pieces.every(({ path, code }) => code.includes(`},${numberOf(path)},`));
  if (!fits || codes.length !== paths.length) throw new Error('its modules stand there otherwise.');
  return pieces;
}

type Chunk = OutputFile & Pick<SharedChunk, 'neededBy'>;

function splitChunk(
  shared: OutputFile,
  modules: Modules,
  chunkEntries: ChunkEntries,
  options: Options,
): Chunk[] {
  const { projectRoot, createModuleId: numberOf } = options;
  const named = Object.entries(chunkEntries).map(([name, starts]) => {
    const paths = starts.map((path) => join(projectRoot, path));
    const gone = paths.find((path) => !modules.has(path));
    if (gone) throw new Error(`${gone} is not in the build.`);
    return { name, modules: withNeeds(modules, paths) };
  });
  const chunkOf = (path: string) =>
    named.find((chunk) => chunk.modules.has(path))?.name ?? LAST_CHUNK;

  const pieces = piecesOf(shared, numberOf);
  const imported = importedModules(modules).map((path) => ({
    number: numberOf(path),
    needs: withNeeds(modules, [path]),
  }));
  return [...Object.keys(chunkEntries), LAST_CHUNK].flatMap((name) => {
    const own = pieces.filter(({ path }) => chunkOf(path) === name);
    if (!own.length) return [];
    const source = own.map(({ code }) => code).join('\n');
    const hash = createHash('md5').update(source).digest('hex');
    const users = imported.filter(({ needs }) => own.some(({ path }) => needs.has(path)));
    return {
      ...shared,
      filename: shared.filename.replace(/__common-\w+/, `${name}-${hash}`),
      source,
      // Keeps Expo from loading it with the page.
      metadata: { isAsync: true },
      neededBy: users.map(({ number }) => number),
    };
  });
}

/** Tells the page which chunks there are, and has it fetch the first one at once. */
function pageHead(chunks: readonly Chunk[]): OutputFile {
  const list = chunks.map(({ filename, neededBy }) => ({ file: `/app/${filename}`, neededBy }));
  const preload = `<link rel="preload" as="script" href="${list[0]?.file}" />`;
  const source = `${preload}<script>sharedChunks = ${JSON.stringify(list)};</script>`;
  // Expo puts the source of files of this type into the page's head as it is.
  return { type: 'css-external', filename: '', originFilename: '', source, metadata: {} };
}

function splitFiles(
  files: readonly OutputFile[],
  modules: Modules,
  chunkEntries: ChunkEntries,
  options: Options,
): OutputFile[] {
  const shared = files.find(
    ({ type, filename }) => type === 'js' && filename.includes('/__common-'),
  );
  if (!shared) throw new Error('no file has it.');
  const chunks = splitChunk(shared, modules, chunkEntries, options);
  const others = files
    .filter((file) => file !== shared)
    .map(({ metadata, ...file }) => {
      const requires = metadata.requires?.filter((name) => name !== shared.filename);
      return { ...file, metadata: { ...metadata, requires } };
    });
  return [...others, ...chunks, pageHead(chunks)];
}

/** Splits what Expo has built. Where the next Expo builds in another way, the app still runs as it is. */
export function splitSharedCode(serialize: Serializer, chunkEntries: ChunkEntries): Serializer {
  return async (entry, preamble, graph, options) => {
    const built = await serialize(entry, preamble, graph, options);
    if (typeof built === 'string' || !built.artifacts) return built;
    // On a phone, and where nothing loads later, all code is in one file.
    if (built.artifacts.filter(({ type }) => type === 'js').length === 1) return built;
    try {
      const artifacts = splitFiles(built.artifacts, graph.dependencies, chunkEntries, options);
      return { ...built, artifacts };
    } catch (error) {
      console.warn(NOT_SPLIT, error instanceof Error ? error.message : error);
      return built;
    }
  };
}
