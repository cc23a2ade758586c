const { join } = require('node:path');

const root = join(__dirname, '..');

module.exports = {
  rootDir: __dirname,
  testEnvironment: '../scripts/jestEnvironment.js',
  testMatch: ['**/*.journey.ts'],
  // Written for a browser: some functions run in the page, where helpers of the compiler are missing.
  transform: {
    '\\.ts$': [
      'babel-jest',
      { configFile: require.resolve('../babel.config.js'), caller: { name: 'journeys', platform: 'web' } },
    ],
  },
  // As in tsconfig.json, which only the unit tests' preset reads.
  moduleNameMapper: { '^@/(sandbox/.*)': join(root, '$1'), '^@/(.*)': join(root, 'src/$1') },
  testTimeout: 180_000,
};
