const { cp } = require('node:fs/promises');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** The map's pieces, and the font of its names. */
const FILES = {
  'public/map/0': '0',
  'public/map/4': '4',
  'src/static/fonts/Outfit-600.ttf': 'Outfit-600.ttf',
};

/** On a phone, the map engine reads them from the files packaged with the app. */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const target = join(platformProjectRoot, 'app/src/main/assets/map');
      for (const [source, name] of Object.entries(FILES)) {
        await cp(join(projectRoot, source), join(target, name), { recursive: true });
      }
      return project;
    },
  ]);
