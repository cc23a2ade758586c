// Here and not in a setup file: each test file works on a copy of the environment. The file itself overrides nothing.
for (const name of Object.keys(process.env)) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];
process.loadEnvFile(`${__dirname}/.env`);

const letThrough = [
  '((jest-)?react-native|@react-native(-community)?)',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  'react-redux',
  'redux.*',
  '@redux-saga/.*',
  'reselect',
  '@noble/.*',
  'hono',
  '@hono/.*',
];

module.exports = {
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/scripts/jestEnvironment.js',
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['react-native-gesture-handler/jestSetup', './scripts/jestSetup.ts'],
  setupFilesAfterEnv: ['./scripts/jestFaults.ts'],
  // Only a failing test waits this long, and a busy machine fails none.
  testTimeout: 60_000,
  transformIgnorePatterns: [`node_modules/(?!${letThrough.join('|')})`],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
};
