/** Hot reloading: replaces a saved file in the open page during development. It has to load before React. */
if (__DEV__) require('expo/src/async-require/setup');
