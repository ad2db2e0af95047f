const preset = require('jest-expo/android/jest-preset');

const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  // These packages come as modules only, so they are translated like Expo's own.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@noble|@scure|react-redux|'),
  ),
};

module.exports = {
  // In a fresh clone a screen that a test opens is translated while the test runs.
  testTimeout: 30_000,
  projects: [
    {
      ...shared,
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
    },
    {
      ...shared,
      displayName: 'Node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{services,art,tools}/**/*.test.ts'],
    },
  ],
};
