const { join } = require('node:path');

const root = join(__dirname, '..');

// The app's own settings: what they gain, the bare pages gain too.
const config = require('../metro.config');

module.exports = (projectRoot) => ({
  ...config,
  projectRoot,
  watchFolders: [root],
  server: { ...config.server, unstable_serverRoot: projectRoot },
});
