import {AndroidConfig, type ConfigPlugin, withAndroidManifest, withAndroidStyles} from 'expo/config-plugins';

const themeItems = {
  // Since Android 15, a text view can need more space than React Native has measured for it. Its last letter or word
  // would then be missing.
  'android:useBoundsForWidth': 'false',
  // In dark mode, some phones recolor apps that use a light theme.
  'android:forceDarkAllowed': 'false',
};

/**
 * Keeps all screens open when the phone's text size changes, or when a Bluetooth keyboard or scanner connects or
 * disconnects. Also prevents Android from cutting off texts and from changing the app's colors.
 */
const withScreenSettings: ConfigPlugin = config => {
  const withActivity = withAndroidManifest(config, mod => {
    // Android restarts the activity after any change that isn't listed here.
    AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$['android:configChanges'] += '|fontScale|navigation';
    return mod;
  });
  return withAndroidStyles(withActivity, mod => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const [name, value] of Object.entries(themeItems)) {
      AndroidConfig.Styles.assignStylesValue(mod.modResults, {add: true, parent, name, value});
    }
    return mod;
  });
};

export default withScreenSettings;
