import { existsSync } from 'node:fs';

// The app's build reads this file by itself. The services must know the same settings, so this comes
// before whatever imports them.
if (existsSync('.env')) process.loadEnvFile('.env');
