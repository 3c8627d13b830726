import {AndroidConfig, type ConfigPlugin, withAndroidManifest} from 'expo/config-plugins';

/**
 * The Bluetooth library's manifest declares that its scans are never used to determine the phone's location. Because of
 * that, Android hides beacons from the scans. This plugin removes the declaration.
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
