const { join } = require('node:path');

const app = require('../../../metro.config');

/** The real app's way of building, with its packages. */
module.exports = {
  ...app,
  projectRoot: __dirname,
  watchFolders: [join(__dirname, '../../..')],
  server: { ...app.server, unstable_serverRoot: __dirname },
};
