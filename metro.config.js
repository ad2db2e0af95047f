const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Files are kept as they were translated, with the settings of that time in them.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// The browser's database engine.
config.resolver.assetExts.push('wasm');

// Builds for tests and measurements show something else in place of the app.
if (process.env.VELMORA_APP) {
  const entry = path.join(__dirname, 'src/app/index.ts');
  const app = path.join(__dirname, process.env.VELMORA_APP);
  config.resolver.resolveRequest = (context, name, platform) =>
    name === './App' && context.originModulePath === entry
      ? { type: 'sourceFile', filePath: app }
      : context.resolveRequest(context, name, platform);
}

module.exports = config;
