import { existsSync } from 'node:fs';

// Expo reads `.env` by itself when it builds the app. The services need the same settings, so tools
// import this file first.
if (existsSync('.env')) process.loadEnvFile('.env');

// The local services sell land for as long as anybody will try them out.
process.env.EXPO_PUBLIC_LAND_SALE_END ??= '2100-01-01T00:00:00Z';
