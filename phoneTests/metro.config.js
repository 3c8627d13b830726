const path = require('node:path');

const config = require('../metro.config');

/**
 * Files in the animation library that the phone tests replace with those in "phoneTests/animations". Native animations
 * need a second JavaScript engine, which the simulated phone doesn't have.
 */
const replaced =
  /\/react-native-reanimated\/src\/(?:common\/constants\/|css\/native\/managers\/)?(platform|CSSManager|PropsRegistryGarbageCollector)\.ts$/;

const {resolveRequest} = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const isOfWorklets =
    context.originModulePath.includes('/react-native-worklets/') || name.startsWith('react-native-worklets');
  const found = resolveRequest(isOfWorklets ? {...context, preferNativePlatform: false} : context, name, platform);
  const [, file] = replaced.exec(found.filePath) ?? [];
  return file ? {type: 'sourceFile', filePath: path.join(__dirname, 'animations', `${file}.js`)} : found;
};

module.exports = config;
