/*
 * Starts the app on this machine: locks the data file, settles the port, draws and builds, then
 * serves the build. A port in use thus ends the start before the slow work begins.
 */
import './settings';

import { drawAll } from '../art/draw';
import { startServices } from '../services/start';
import { DATA_FILE, lockDataFile } from './dataLock';
import { freePort } from './port';
import { task } from './task';
import { APP_BUILD, buildWeb } from './webBuild';
import { welcome } from './welcome';

task(async () => {
  await lockDataFile();
  const port = await freePort();
  console.log('Drawing the pictures and building the app, if they have changed …');
  await drawAll();
  await buildWeb(APP_BUILD);
  const { origin } = await startServices({
    port,
    hostname: process.env.HOST,
    dataFile: DATA_FILE,
    webFolder: APP_BUILD.folder,
  });
  console.log(welcome(origin));
});
