import { existsSync } from 'node:fs';

// Tools import this file first, so that the services get the settings from `.env`. Expo reads them by itself
// when it builds the app.
if (existsSync('.env')) process.loadEnvFile('.env');

// The real sale of land has ended. The local services go on selling it.
process.env.EXPO_PUBLIC_LAND_SALE_END ??= '2100-01-01T00:00:00Z';
