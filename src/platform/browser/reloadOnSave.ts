/** While developing, a saved file replaces itself in the open page. Loaded before React is. */
if (__DEV__) require('expo/src/async-require/setup');
