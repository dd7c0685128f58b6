const [app] = require('./jest.config').projects;

// Measures the code in the form in which a release bundle holds it.
const caller = { name: 'metro', bundler: 'metro', platform: 'android', engine: 'hermes' };

module.exports = {
  ...app,
  testMatch: ['<rootDir>/bench/**/*.bench.ts?(x)'],
  transform: { '\\.[cm]?[jt]sx?$': ['babel-jest', { caller }] },
};
