const {createHash} = require('node:crypto');

const {getConfig} = require('expo/config');
const {getDefaultConfig} = require('expo/metro-config');
const escapeRegExp = require('lodash/escapeRegExp');

const {fillOpenSourceLicenses} = require('./scripts/fillOpenSourceLicenses');

// Use React Native's `fetch` instead of Expo's, which can't upload forms with local files such as photos.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);
config.resolver.blockList = new RegExp(`^${escapeRegExp(__dirname)}/(dist|e2e|devBackend|test-results|android)/`);
config.resolver.assetExts.push('wasm');
// The web build inlines the app's settings into the code. Without this, Metro would reuse cached code with the settings
// of an earlier build.
const {exp} = getConfig(__dirname, {isPublicConfig: true, skipSDKVersionRequirement: true});
config.cacheVersion = createHash('sha1').update(JSON.stringify(exp)).digest('hex');
// With `inlineRequires`, a module doesn't run until one of its exports is first used. Don't rely on the side effects of
// a named import.
config.transformer.getTransformOptions = async () => ({
  transform: {experimentalImportSupport: true, inlineRequires: true},
});
config.resolver.resolveRequest = (context, name, platform) => {
  // Without this, the bundle would contain two copies of RxJS: one for `import` and one for `require`.
  if (/^rxjs($|\/)/.test(name)) {
    return context.resolveRequest({...context, unstable_conditionNames: ['default']}, name, platform);
  }
  return context.resolveRequest(context, name, platform);
};
config.serializer.experimentalSerializerHook = graph => fillOpenSourceLicenses(graph, __dirname);

module.exports = config;
