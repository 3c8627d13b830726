import {readFileSync} from 'node:fs';
import path from 'node:path';

import {prebuildAndroid} from '../scripts/prebuildAndroid';
import {expect, test} from './fixtures';

test('the native project holds what the app adds to its template', () => {
  test.setTimeout(180_000);
  const read = (file: string) => readFileSync(path.join(folder, 'app/src/main', file), 'utf8');
  const folder = prebuildAndroid();
  const manifest = read('AndroidManifest.xml');
  // The navigation app that the worker may choose, and beacons, which Android hides from a scan that serves no position.
  expect(manifest).toContain('<data android:scheme="waze"/>');
  expect(manifest).toContain('"android.permission.BLUETOOTH_SCAN" tools:remove="android:usesPermissionFlags"');
  expect(manifest).toContain('android:allowBackup="false"');
  const [application, activity] = ['Application', 'Activity'].map(name =>
    read(`java/com/example/lumora/charger/Main${name}.kt`),
  );
  // The first request may go out as soon as React Native is loaded.
  expect(application).toMatch(/setOkHttpClientFactory\(lumora\.HttpClientFactory\(\)\)[^]*loadReactNative\(this\)/);
  // A bug report's pictures get more time than an answer, and no time-out is turned into another error.
  expect(read('java/lumora/HttpClientFactory.kt')).toMatch(
    /"\/attachTemporaryFile"[^]*withReadTimeout\([^]*error is InterruptedIOException \|\|/,
  );
  // A link from before must be gone when React Native asks for it.
  expect(activity).toMatch(/onCreate[^]*savedInstanceState != null\) intent = [^]*super\.onCreate\(null\)/);
  expect(activity).toContain('override fun onNewIntent');
});
