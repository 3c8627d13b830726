import {chromiumArgs, findChromium} from '../scripts/findChromium';

/** For `test.use`: a phone whose camera may be used, and films a test picture. */
export const fakeCameraOptions = {
  permissions: ['geolocation', 'camera'],
  launchOptions: {executablePath: findChromium(), args: [...chromiumArgs, '--use-fake-device-for-media-stream']},
};
