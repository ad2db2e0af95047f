const { withGradleProperties } = require('expo/config-plugins');

const NAME = 'org.gradle.jvmargs';

/** Expo's template gives Gradle less memory than the check of a release build takes. */
module.exports = (config) =>
  withGradleProperties(config, (project) => {
    const property = project.modResults.find(({ key }) => key === NAME);
    if (!property) throw new Error(`gradle.properties has no ${NAME}.`);
    property.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    return project;
  });
