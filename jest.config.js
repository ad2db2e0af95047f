const preset = require('jest-expo/android/jest-preset');

const shared = {
  // No test counts the calls of the one before it.
  clearMocks: true,
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  // These packages are published only as ES modules, which Jest can't run untranslated.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@noble|@scure|react-redux|'),
  ),
};

/** The same as in the app: React's compiler keeps values between renders, and some faults show only then. */
const compiled = Object.fromEntries(
  Object.entries(preset.transform).map(([pattern, use]) => {
    if (!Array.isArray(use)) return [pattern, use];
    const [transformer, { caller }] = use;
    return [pattern, [transformer, { caller: { ...caller, supportsReactCompiler: true } }]];
  }),
);

// The unit tests hold for the settings' defaults, not for those of the local services.
for (const name of Object.keys(process.env)) {
  if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];
}

// The app's days begin at midnight in UTC. Where that is midnight for the machine too, no test could see
// code that uses the local day by mistake.
process.env.TZ = 'America/Los_Angeles';

module.exports = {
  // In a fresh clone Jest has to translate a whole screen while the test that opens it runs.
  testTimeout: 30_000,
  // What a worker holds is mostly garbage, and freeing it as the worker ends can take a busy machine
  // longer than Jest waits. So one that holds more than this is replaced.
  workerIdleMemoryLimit: '200MB',
  projects: [
    {
      ...shared,
      preset: 'jest-expo/android',
      transform: compiled,
      setupFilesAfterEnv: ['<rootDir>/tools/unitTestSetup.ts'],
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
