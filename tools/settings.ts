import { existsSync } from 'node:fs';

// The settings from `.env`, for the services and for every build of the app. Tools import this file first.
// `metro.config.js` reads it too, since Gradle bundles the app without our tools.
if (existsSync('.env')) process.loadEnvFile('.env');

/** What fits the local services where the default in `src/config` doesn't. */
export const LOCAL_DEFAULTS = {
  // The real sale of land has ended. The local services go on selling it.
  EXPO_PUBLIC_LAND_SALE_END: '2100-01-01T00:00:00Z',
};

for (const [name, value] of Object.entries(LOCAL_DEFAULTS)) process.env[name] ??= value;
