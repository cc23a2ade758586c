/**
 * Splits the phone tests into three Jest projects: the app's tests run under the Android and the
 * iOS preset, and the builds' tests under neither.
 */
const { join } = require('node:path');
const {
  resolver,
  testEnvironment,
  transformIgnorePatterns,
  modulePathIgnorePatterns,
} = require('../jest.config');
const { moduleNameMapper } = require('../e2e/jest.config');

const shared = { rootDir: join(__dirname, '..'), transformIgnorePatterns, modulePathIgnorePatterns };

const appOn = (os) => ({
  ...shared,
  preset: `jest-expo/${os}`,
  resolver,
  testEnvironment,
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/phone/appSetup.ts'],
  testMatch: ['<rootDir>/phone/app.phone.tsx'],
});

const builds = {
  ...shared,
  moduleNameMapper,
  displayName: 'Builds',
  testMatch: ['<rootDir>/phone/*.phone.ts'],
};

module.exports = async () => {
  // A CommonJS file can load an ES module by `import()`, hence the async function. Jest awaits it,
  // so CHROMIUM is set before any test runs.
  const { chromium } = await import('../scripts/setup.mjs');
  // In it the builds' tests open the branch map.
  process.env.CHROMIUM = await chromium();
  return { projects: [appOn('android'), appOn('ios'), builds], testTimeout: 120_000 };
};
