const {createHash} = require('node:crypto');
const path = require('node:path');

const {getConfig} = require('expo/config');
const {getDefaultConfig} = require('expo/metro-config');

const {fillOpenSourceLicenses} = require('./scripts/fillOpenSourceLicenses');

// Expo's own fetch cannot send a form that refers to a local file, which every photo upload does.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);
config.resolver.blockList = [/\/(dist|e2e|devBackend|test-results|android)\/.*/].map(
  pattern => new RegExp(`^${__dirname.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}${pattern.source}`),
);
config.resolver.assetExts.push('wasm');
// The web build writes the app's settings into the code, and Metro would keep those of an earlier build.
const {exp} = getConfig(__dirname, {isPublicConfig: true, skipSDKVersionRequirement: true});
config.cacheVersion = createHash('sha1').update(JSON.stringify(exp)).digest('hex');
// The bundler keeps what it compiled, and the setting is compiled in.
config.cacheVersion = `${config.cacheVersion}-${process.env.EXPO_PUBLIC_KIT_GALLERY}`;
// A module runs when something of it is first used. Nothing may count on an import with names running in its place.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});
const IMPORT_MODULE = 'expo/internal/async-require-module';
const importInBrowser = path.join(__dirname, 'src/platform/importInBrowser.js');
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && name === IMPORT_MODULE && context.originModulePath !== importInBrowser) {
    return {type: 'sourceFile', filePath: importInBrowser};
  }
  // Its users would get a copy for `import` and another for `require`.
  if (/^rxjs($|\/)/.test(name)) {
    return context.resolveRequest({...context, unstable_conditionNames: ['default']}, name, platform);
  }
  return context.resolveRequest(context, name, platform);
};
config.serializer.experimentalSerializerHook = graph => fillOpenSourceLicenses(graph, __dirname);

module.exports = config;
