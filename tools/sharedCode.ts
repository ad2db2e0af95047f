import { createHash } from 'node:crypto';
import { join } from 'node:path';
import type { SharedPart } from '../src/platform/browser/importCode';
import { Trouble } from './run';

/**
 * In the browser each screen that opens later has a file of its own. Expo's build puts the code that
 * several of them need into one shared file, which grows with every screen. This splits the shared file
 * by what the user comes to first, so that the sign-in page doesn't wait for the code of later screens.
 * `src/platform/browser/importCode.ts` loads each part before the first module that needs it.
 */

/**
 * The names of the parts, each with modules of the app. A part holds the shared code that its modules
 * need and that no earlier part has. All that is left goes into one more part.
 */
type Steps = Readonly<Record<string, readonly string[]>>;

export const STEPS: Steps = {
  signInPage: ['src/app/Main.tsx', 'src/views/signin/SignInNavigator.tsx'],
  signingIn: ['src/views/signin/service/signInService.ts', 'src/store/rootSaga.ts'],
};
const REST = 'laterScreens';
export const PARTS: readonly string[] = [...Object.keys(STEPS), REST];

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

const NEW_FORM = "Expo's build has a new form: its shared code can't be split.";

/** The code of each module in a file. They stand there by number, each beginning on a new line. */
function piecesOf({ source, metadata }: OutputFile, numberOf: Options['createModuleId']) {
  const paths = [...(metadata.modulePaths ?? [])].sort((a, b) => numberOf(a) - numberOf(b));
  const codes = source.split(/\n(?=__d\()/);
  const pieces = paths.map((path, index) => ({ path, code: codes[index] ?? '' }));
  const fits = pieces.every(({ path, code }) => code.includes(`},${numberOf(path)},`));
  if (!fits || codes.length !== paths.length) throw new Trouble(NEW_FORM);
  return pieces;
}

type Part = OutputFile & Pick<SharedPart, 'neededBy'>;

function splitFile(shared: OutputFile, modules: Modules, steps: Steps, options: Options): Part[] {
  const { projectRoot, createModuleId: numberOf } = options;
  const named = Object.entries(steps).map(([name, starts]) => {
    const paths = starts.map((path) => join(projectRoot, path));
    const gone = paths.find((path) => !modules.has(path));
    if (gone) throw new Trouble(`The shared code is split by ${gone}, which is not in the build.`);
    return { name, modules: withNeeds(modules, paths) };
  });
  const partOf = (path: string) => named.find((part) => part.modules.has(path))?.name ?? REST;

  const pieces = piecesOf(shared, numberOf);
  const imported = importedModules(modules).map((path) => ({
    number: numberOf(path),
    needs: withNeeds(modules, [path]),
  }));
  return [...Object.keys(steps), REST].flatMap((name) => {
    const own = pieces.filter(({ path }) => partOf(path) === name);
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

/** Tells the page which parts there are, and has it fetch the first one at once. */
function pageHead(parts: readonly Part[]): OutputFile {
  const list = parts.map(({ filename, neededBy }) => ({ file: `/app/${filename}`, neededBy }));
  const preload = `<link rel="preload" as="script" href="${list[0]?.file}" />`;
  const source = `${preload}<script>sharedParts = ${JSON.stringify(list)};</script>`;
  // Expo puts the source of files of this type into the page's head as it is.
  return { type: 'css-external', filename: '', originFilename: '', source, metadata: {} };
}

export function splitSharedCode(serialize: Serializer, steps: Steps): Serializer {
  return async (entry, preamble, graph, options) => {
    const built = await serialize(entry, preamble, graph, options);
    if (typeof built === 'string' || !built.artifacts) return built;
    const scripts = built.artifacts.filter(({ type }) => type === 'js');
    // On a phone, and where nothing loads later, all code is in one file.
    if (scripts.length === 1) return built;
    const shared = scripts.find(({ filename }) => filename.includes('/__common-'));
    if (!shared) throw new Trouble(NEW_FORM);

    const parts = splitFile(shared, graph.dependencies, steps, options);
    const others = built.artifacts.filter((file) => file !== shared);
    for (const { metadata } of others) {
      metadata.requires = metadata.requires?.filter((name) => name !== shared.filename);
    }
    return { ...built, artifacts: [...others, ...parts, pageHead(parts)] };
  };
}
