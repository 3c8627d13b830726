/*
 * Checks that the app finishes a worker's task when the phone is locked right after the last
 * action. Each task in the table brings the app to the point before that action, then the shared
 * loop rejects the first request and sends the app to the background. The app never returns to the
 * foreground in these tests, so the new access token, the repeated request and the rest of the
 * chain have to be handled there.
 */
import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {test} from './fixtures';
import {openFeature} from './openMenu';
import type {Phone} from './Phone';

const {AppBar, Camera, VehicleActionButton} = $tid.components;
const {DeploySessionScannerScreen, DeploySessionConfirmScreen} = $tid.screens;

interface Task {
  name: string;
  vehicle: Parameters<typeof upsertTestVehicle>[1];
  prepare(phone: Phone): Promise<void>;
  /** The worker's last action before they lock the phone. */
  finish(phone: Phone): Promise<void>;
  firstRequest: string;
  lastRequest: string;
}

const tasks: Task[] = [
  {
    name: 'a deployment with a photo',
    vehicle: {state: 'collected'},
    async prepare(phone) {
      await openFeature(phone, 'deployment');
      await phone.press(VehicleActionButton.scanButton);
      await phone.scan('123-456');
      await phone.press(DeploySessionScannerScreen.continueDeploymentButton);
      await phone.press(Camera.shutterButton);
    },
    finish: phone => phone.press(DeploySessionConfirmScreen.finishDeploymentButton),
    firstRequest: '/deploySession/uploadPhoto',
    lastRequest: '/deploySession/finish',
  },
  {
    name: 'the collection of a scanned vehicle',
    vehicle: {},
    async prepare(phone) {
      await phone.press(AppBar.actionButtonSecondary);
      await phone.press('Show V1 on the map');
      await phone.press('Show reported issues');
      await phone.press('Scan');
    },
    // The scan is itself the last action, since it leads to both the lookup and the collection.
    finish: phone => phone.scan('123-456'),
    firstRequest: '/vehicle/getDetailsByIdentifier',
    lastRequest: '/collect/collect',
  },
];

for (const {name, vehicle, prepare, finish, firstRequest, lastRequest} of tasks) {
  test(`sends all requests for ${name} while the phone is locked`, async ({startPhone, backend}) => {
    backend.reset({scenario: 'vehicles-0'});
    upsertTestVehicle(backend, vehicle);
    const phone = startPhone({role: 'contractor'});
    const waitForRequest = (path: string) => phone.waitFor(() => backend.getRequests(path).length, path);
    await prepare(phone);
    // `prepare` may already have sent requests to the same paths. Without this, `waitForRequest`
    // could return at once.
    backend.clearRequests();
    // Reject the first request, so that the app also has to fetch a new access token. Delay the response until the phone
    // is locked.
    const expiredTokenReply = {code: 503, message: 'NOT_AUTHORIZED', error_data: {expiredAt: 1}};
    backend.scriptResponse({path: firstRequest, delayMs: 1000, reply: expiredTokenReply});
    await finish(phone);
    // Lock the phone only after the request has arrived, but within the 1 s before its response.
    await waitForRequest(firstRequest);
    phone.device.setAppState('background');
    await waitForRequest(lastRequest);
  });
}
