import {copyFileSync, mkdirSync} from 'node:fs';
import path from 'node:path';

import {CodeGenerator, type ConfigPlugin, withDangerousMod, withMainApplication} from 'expo/config-plugins';

/** Makes React Native use `HttpClientFactory.kt` to create its HTTP clients for requests and images. */
const withHttpClient: ConfigPlugin = config => {
  const withFactory = withDangerousMod(config, [
    'android',
    mod => {
      const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/java/lumora');
      mkdirSync(folder, {recursive: true});
      const name = 'HttpClientFactory.kt';
      copyFileSync(path.join(mod.modRequest.projectRoot, 'plugins', name), path.join(folder, name));
      return mod;
    },
  ]);
  return withMainApplication(withFactory, mod => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc:
        '    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(lumora.HttpClientFactory())',
      tag: 'http-client',
      anchor: /^ {4}loadReactNative\(this\)$/,
      offset: 0,
      comment: '    //',
    }).contents;
    return mod;
  });
};

export default withHttpClient;
