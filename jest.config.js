const preset = require('jest-expo/android/jest-preset');

const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  // These packages are published only as ES modules, which Jest can't run untranslated.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@noble|@scure|react-redux|'),
  ),
};

module.exports = {
  // In a fresh clone Jest has to translate a whole screen while the test that opens it runs.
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
