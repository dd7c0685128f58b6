const { join } = require('node:path');

const app = require('../../../metro.config');

/** Builds the empty app with the real app's Metro configuration and packages. */
module.exports = {
  ...app,
  projectRoot: __dirname,
  watchFolders: [join(__dirname, '../../..')],
  server: { ...app.server, unstable_serverRoot: __dirname },
};
