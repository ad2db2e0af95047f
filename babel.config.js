module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Metro splits the code where it says `import()`; unit tests just load it.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
