import {AndroidConfig, type ConfigPlugin, withAndroidManifest} from 'expo/config-plugins';

/**
 * The Bluetooth library swears that its scans never serve to find a place, and Android then hides
 * beacons from them. The app's manifest takes that back.
 */
const withBeaconScans: ConfigPlugin = config =>
  withAndroidManifest(config, ({modResults, ...mod}) => {
    AndroidConfig.Manifest.ensureToolsAvailable(modResults);
    (modResults.manifest['uses-permission'] ??= []).push({
      $: {'android:name': 'android.permission.BLUETOOTH_SCAN', 'tools:remove': 'android:usesPermissionFlags'} as never,
    });
    return {modResults, ...mod};
  });

export default withBeaconScans;
