import './settings';

import { startServices } from '../services/start';
import { DATA_FILE } from './dataLock';
import { task } from './task';

/** The services of `npm run dev`, in a process of their own that starts again on save. */
task(async () => {
  const port = Number(process.argv[2]);
  // Only with a folder do the services show the page with the phone. The app comes from Expo's server.
  await startServices({ port, dataFile: DATA_FILE, webFolder: 'public' });
});
