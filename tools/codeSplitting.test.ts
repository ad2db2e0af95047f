import { NOT_SPLIT, type Serializer, splitSharedCode } from './codeSplitting';

/** The modules of a small app with what each needs; `later:` stands for an `import()`. */
const APP: Record<string, readonly string[]> = {
  entry: ['later:signIn', 'later:game', 'later:map'],
  signIn: ['button', 'later:game'],
  button: ['colors'],
  colors: [],
  game: ['colors', 'list'],
  map: ['button', 'list'],
  list: ['row'],
  row: [],
};
const names = Object.keys(APP);
const numberOf = (path: string) => names.indexOf(path.replace('/app/', ''));

const dependency = (need: string) => {
  const asyncType = need.startsWith('later:') ? 'async' : null;
  return { absolutePath: `/app/${need.replace('later:', '')}`, data: { data: { asyncType } } };
};
const dependencies = new Map(
  Object.entries(APP).map(([name, needs]) => [
    `/app/${name}`,
    { dependencies: new Map(needs.map((need) => [need, dependency(need)])) },
  ]),
);

const script = (filename: string, source: string, modulePaths: string[] = []) => ({
  type: 'js',
  filename,
  originFilename: filename,
  source,
  metadata: { modulePaths, requires: ['js/__common-1.js'] },
});

async function build(starts: string[], shared = ['button', 'colors', 'list', 'row']) {
  const code = shared.map((name) => `__d(()=>{"${name}"},${names.indexOf(name)},[]);`).join('\n');
  const paths = ['row', 'list', 'colors', 'button'].map((name) => `/app/${name}`);
  const artifacts = [script('js/entry-1.js', ''), script('js/__common-1.js', code, paths)];
  const serialize: Serializer = async () => ({ artifacts });
  const options = { projectRoot: '/app', createModuleId: numberOf };
  const splitting = splitSharedCode(serialize, { signIn: starts });
  const built = await splitting('', [], { dependencies }, options);
  return { expo: artifacts, files: typeof built === 'string' ? [] : built.artifacts };
}

test('the sign-in loads only the shared code that it needs, and later screens load the rest', async () => {
  const { files = [] } = await build(['signIn']);
  const head = files.find(({ type }) => type === 'css-external')?.source ?? '';
  const parts: { file: string; neededBy: number[] }[] = JSON.parse(
    head.match(/sharedChunks = (.*);/)?.[1] ?? '[]',
  );
  const found = parts.map(({ file, neededBy }) => {
    const source = files.find(({ filename }) => `/app/${filename}` === file)?.source ?? '';
    const modules = [...source.matchAll(/"(\w+)"/g)].map(([, name]) => name);
    return { modules, neededBy: neededBy.map((number) => names[number]) };
  });
  expect(found).toEqual([
    { modules: ['button', 'colors'], neededBy: ['signIn', 'game', 'map'] },
    { modules: ['list', 'row'], neededBy: ['game', 'map'] },
  ]);
});

test.each([
  ['a module is gone', ['login'], undefined],
  ['the code has another form', ['signIn'], ['button', 'colors', 'row']],
])('the app stays as Expo has built it, with a warning, when %s', async (_, starts, shared) => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const { expo, files } = await build(starts, shared);
  expect(files).toBe(expo);
  expect(warn).toHaveBeenCalledWith(NOT_SPLIT, expect.any(String));
});
