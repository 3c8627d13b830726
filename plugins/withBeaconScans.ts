import {AndroidConfig, type ConfigPlugin, withAndroidManifest} from 'expo/config-plugins';

/**
 * Lets Bluetooth scans find beacons. The Bluetooth library's manifest declares that scans are never used to determine
 * the phone's location, which makes Android hide beacons. This plugin removes the declaration.
 */
const withBeaconScans: ConfigPlugin = config =>
  withAndroidManifest(config, mod => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    (mod.modResults.manifest['uses-permission'] ??= []).push({
      $: {'android:name': 'android.permission.BLUETOOTH_SCAN', 'tools:remove': 'android:usesPermissionFlags'} as never,
    });
    return mod;
  });

export default withBeaconScans;
