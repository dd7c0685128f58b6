const [app] = require('./jest.config').projects;

module.exports = { ...app, testMatch: ['<rootDir>/bench/**/*.bench.ts'] };
