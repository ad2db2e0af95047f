const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's database engine.
config.resolver.assetExts.push('wasm');

// The bench is a build for tests alone: it shows single pieces in place of the app.
if (process.env.VELMORA_BENCH) {
  const entry = path.join(__dirname, 'src/app/index.ts');
  const bench = path.join(__dirname, 'e2e/bench/Bench.tsx');
  config.resolver.resolveRequest = (context, name, platform) =>
    name === './App' && context.originModulePath === entry
      ? { type: 'sourceFile', filePath: bench }
      : context.resolveRequest(context, name, platform);
}

module.exports = config;
