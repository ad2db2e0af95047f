const { cp, readdir } = require('node:fs/promises');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const SOURCE = 'src/views/velmo/static/lottie';

/** On a phone, the player finds an animation's pictures only among the files packaged with the app. */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const source = join(projectRoot, SOURCE);
      const folders = (await readdir(source, { withFileTypes: true })).filter((one) =>
        one.isDirectory(),
      );
      for (const { name } of folders) {
        const target = join(platformProjectRoot, 'app/src/main/assets/lottie', name);
        await cp(join(source, name), target, { recursive: true });
      }
      return project;
    },
  ]);
