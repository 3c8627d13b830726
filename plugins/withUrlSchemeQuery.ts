import {type ConfigPlugin, withAndroidManifest} from 'expo/config-plugins';

/** Android tells an app whether another one is installed only when its manifest names that one's links. */
const withUrlSchemeQuery: ConfigPlugin<string> = (config, scheme) =>
  withAndroidManifest(config, ({modResults, ...mod}) => {
    modResults.manifest.queries.push({
      intent: [
        {action: [{$: {'android:name': 'android.intent.action.VIEW'}}], data: [{$: {'android:scheme': scheme}}]},
      ],
    });
    return {modResults, ...mod};
  });

export default withUrlSchemeQuery;
