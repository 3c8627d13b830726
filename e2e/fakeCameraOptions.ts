import {chromiumArgs, findOrInstallChromium} from '../scripts/findOrInstallChromium';

/** Options for `test.use` that grant access to the camera and replace it with a test video. */
export const fakeCameraOptions = {
  permissions: ['geolocation', 'camera'],
  launchOptions: {
    executablePath: findOrInstallChromium(),
    args: [...chromiumArgs, '--use-fake-device-for-media-stream'],
  },
};
