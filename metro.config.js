const { createHash } = require('node:crypto');

const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something first uses it: the first screen waits for its own code only.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The settings are inlined into a module, so the cache must be dropped when they change.
const settings = JSON.stringify(getConfig(__dirname).exp);
config.cacheVersion = createHash('sha256').update(settings).digest('hex');

module.exports = config;
