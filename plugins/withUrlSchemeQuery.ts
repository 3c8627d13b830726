import {type ConfigPlugin, withAndroidManifest} from 'expo/config-plugins';

/**
 * Lets the app check if another app that opens the given URL scheme is installed. Android only allows this for schemes
 * that are listed in the manifest.
 */
const withUrlSchemeQuery: ConfigPlugin<string> = (config, scheme) =>
  withAndroidManifest(config, mod => {
    mod.modResults.manifest.queries.push({
      intent: [
        {action: [{$: {'android:name': 'android.intent.action.VIEW'}}], data: [{$: {'android:scheme': scheme}}]},
      ],
    });
    return mod;
  });

export default withUrlSchemeQuery;
