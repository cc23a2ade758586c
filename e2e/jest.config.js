module.exports = {
  rootDir: __dirname,
  testEnvironment: 'node',
  testMatch: ['**/*.journey.ts'],
  // Written for a browser: some functions run in the page, where helpers of the compiler are missing.
  transform: {
    '\\.ts$': [
      'babel-jest',
      { configFile: require.resolve('../babel.config.js'), caller: { name: 'journeys', platform: 'web' } },
    ],
  },
  testTimeout: 180_000,
};
