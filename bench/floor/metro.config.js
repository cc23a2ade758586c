const { join } = require('node:path');

const root = join(__dirname, '../..');
process.loadEnvFile(join(root, '.env'));

// The app's own settings: what they gain, the bare page gains too.
const config = require('../../metro.config');

module.exports = {
  ...config,
  projectRoot: __dirname,
  watchFolders: [root],
  server: { ...config.server, unstable_serverRoot: __dirname },
};
