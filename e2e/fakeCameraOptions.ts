import {chromiumArgs, findChromium} from '../scripts/findChromium';

/** Options for `test.use` that grant access to the camera and replace it with a test video. */
export const fakeCameraOptions = {
  permissions: ['geolocation', 'camera'],
  launchOptions: {executablePath: findChromium(), args: [...chromiumArgs, '--use-fake-device-for-media-stream']},
};
