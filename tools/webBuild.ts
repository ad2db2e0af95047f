import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { buildIfChanged } from './buildCache';
import { run } from './run';
import { addSplashScreen } from './splashScreen';

const SOURCES = [
  'src',
  'public',
  'app.json',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'plugins',
  'tools/splashScreen.ts',
  'tools/webBuild.ts',
  '.env',
];

/** Keeps Expo's tools from contacting the internet. */
export const EXPO_ENV = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };

const appSettings = () =>
  JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));

export interface WebBuild {
  folder: string;
  sources?: readonly string[];
  env?: Record<string, string>;
}

export const APP_BUILD: WebBuild = { folder: 'build/web' };

/** Shows single components and screens in place of the app, for the flows. */
export const BENCH_BUILD: WebBuild = {
  folder: 'build/bench',
  sources: ['e2e/bench'],
  env: { VELMORA_APP: 'e2e/bench/Bench.tsx' },
};

/** An empty app of the same framework, with which `npm run speed` compares the real one. */
export const EMPTY_BUILD: WebBuild = {
  folder: 'build/empty',
  sources: ['e2e/speed'],
  env: { VELMORA_APP: 'e2e/speed/EmptyApp.tsx' },
};

const SCRIPTS = '_expo/static/js/web';
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/** Marks the scripts, so that browsers compile them while they download, not each function at its first call. */
async function compileAhead(folder: string): Promise<void> {
  for (const name of await readdir(join(folder, SCRIPTS))) {
    const file = join(folder, SCRIPTS, name);
    await writeFile(file, COMPILE_AHEAD + (await readFile(file, 'utf8')));
  }
}

/** Builds for the browser if something has changed since the last build. Returns whether it did. */
export function buildWeb({ folder, sources = [], env = {} }: WebBuild): Promise<boolean> {
  return buildIfChanged(`${folder}.stamp`, [...SOURCES, ...sources], appSettings(), async () => {
    await run(
      'npx',
      ['expo', 'export', '-p', 'web', '--output-dir', folder],
      'The browser build failed.',
      { env: { ...EXPO_ENV, ...env }, quiet: true },
    );
    await addSplashScreen(folder);
    await compileAhead(folder);
  });
}
