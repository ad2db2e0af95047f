import { existsSync } from 'node:fs';

// Expo reads `.env` by itself when it builds the app. The services need the same settings, so tools
// import this file first.
if (existsSync('.env')) process.loadEnvFile('.env');
