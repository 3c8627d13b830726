const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.blockList = [/\/(dist|e2e|devBackend|test-results|android)\/.*/].map(
  pattern => new RegExp(`^${__dirname.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}${pattern.source}`),
);
config.resolver.assetExts.push('wasm');

module.exports = config;
