import { existsSync } from 'node:fs';

// The settings from `.env`, for the services and for every build of the app. Tools import this file first.
// `metro.config.js` reads it too, since Gradle bundles the app without our tools. By then Expo has read `.env` in
// its own way, in which `$` begins a variable's name. What it has set is read anew, so that all have the same.
const setByExpo: string[] = JSON.parse(process.env.__EXPO_ENV_LOADED ?? '[]');
for (const name of setByExpo) delete process.env[name];
if (existsSync('.env')) process.loadEnvFile('.env');

// A line without a value leaves the default.
for (const [name, value] of Object.entries(process.env)) {
  if (name.startsWith('EXPO_PUBLIC_') && !value) delete process.env[name];
}

// What fits the local services where the default in `src/config` doesn't: they go on selling land, though the real
// sale has ended.
process.env.EXPO_PUBLIC_LAND_SALE_END ??= '2100-01-01T00:00:00Z';
