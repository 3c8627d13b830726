import {readFileSync} from 'node:fs';
import path from 'node:path';

import {prebuildAndroid} from '../scripts/prebuildAndroid';
import {expect, test} from './fixtures';

test('the generated Android project contains the changes that the app needs', () => {
  test.setTimeout(180_000);
  const read = (file: string) => readFileSync(path.join(folder, 'app/src/main', file), 'utf8');
  const folder = prebuildAndroid();
  const manifest = read('AndroidManifest.xml');
  // Without the first entry, the app can't detect whether Waze is installed. The second entry removes a flag that makes
  // Android hide beacons from Bluetooth scans.
  expect(manifest).toContain('<data android:scheme="waze"/>');
  expect(manifest).toContain('"android.permission.BLUETOOTH_SCAN" tools:remove="android:usesPermissionFlags"');
  expect(manifest).toContain('android:allowBackup="false"');
  // After any change that isn't in this list, Android restarts the activity, which closes all screens.
  expect(manifest.match(/android:configChanges="(.*?)"/)![1]!.split('|')).toEqual(
    expect.arrayContaining(['keyboard', 'keyboardHidden', 'navigation', 'fontScale']),
  );
  const [theme] = /<style name="AppTheme"[^]*?<\/style>/.exec(read('res/values/styles.xml'))!;
  expect(theme).toContain('<item name="android:useBoundsForWidth">false</item>');
  expect(theme).toContain('<item name="android:forceDarkAllowed">false</item>');
  const [application, activity] = ['Application', 'Activity'].map(name =>
    read(`java/com/example/lumora/charger/Main${name}.kt`),
  );
  // The HTTP client must be set before React Native is loaded, because the app can send its first request right after
  // that.
  expect(application).toMatch(/setOkHttpClientFactory\(lumora\.HttpClientFactory\(\)\)[^]*loadReactNative\(this\)/);
  // Uploads of bug report screenshots need a longer timeout than other requests. Timeouts must keep their exception
  // class, because that is how React Native recognizes them.
  expect(read('java/lumora/HttpClientFactory.kt')).toMatch(
    /"\/attachTemporaryFile"[^]*withReadTimeout\([^]*error is InterruptedIOException \|\|/,
  );
  // When Android restores the activity or starts it from the list of recent apps, it passes on the old link, too. Remove
  // the link before React Native reads it. Otherwise, the app would open it again.
  expect(activity).toMatch(
    /onCreate[^]*FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY[^]*savedInstanceState != null \|\| [^]*intent = [^]*super\.onCreate\(null\)/,
  );
  expect(activity).toContain('override fun onNewIntent');
});
