const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const tsx = require('tsx/cjs/api');

const config = getDefaultConfig(__dirname);

tsx.require('./tools/settings.ts', __filename);

// Metro caches translated files, and they contain the settings. So other settings need another cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// The browser's database engine is a .wasm file.
config.resolver.assetExts.push('wasm');

const pathOf = (file) => path.join(__dirname, file);

// Builds for tests and measurements show something else in place of the app.
const replacement = process.env.VELMORA_APP;

config.resolver.resolveRequest = (context, name, platform) => {
  const instead = (file) => ({ type: 'sourceFile', filePath: pathOf(file) });
  if (replacement && name === './App' && context.originModulePath === pathOf('src/app/index.ts')) {
    return instead(replacement);
  }
  // The package's own file lets a full disk break the browser's database.
  if (name === './wa-sqlite/AccessHandlePoolVFS') {
    return instead('src/platform/browser/databaseFiles.ts');
  }
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
