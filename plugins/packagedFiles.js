const { cp } = require('node:fs/promises');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** What the phone's player of animations and its map engine find only among the files packaged with the app. */
const FILES = {
  'src/views/velmo/static/lottie': 'lottie',
  'public/map/0': 'map/0',
  'public/map/4': 'map/4',
  'src/static/fonts/Outfit-600.ttf': 'map/Outfit-600.ttf',
};

/** The app's code holds the animations themselves, and lacks only their pictures. */
const filter = (path) => !path.endsWith('.json');

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const assets = join(platformProjectRoot, 'app/src/main/assets');
      for (const [source, target] of Object.entries(FILES)) {
        await cp(join(projectRoot, source), join(assets, target), { recursive: true, filter });
      }
      return project;
    },
  ]);
