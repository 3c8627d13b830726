/*
 * Provides the `test` object of the phone tests, whose `startPhone` fixture runs the built app on
 * a simulated phone connected to the test's backend. A test may start several phones, and the
 * fixture remembers them until the test ends. It then stops them and fails the test if one of them
 * recorded a problem, even when the test body passed.
 */
import '../src/components/testIds/globalTestIds';
import '../src/i18n/globalMessageIds';

import path from 'node:path';

import {expect} from '@playwright/test';

import {createLoginStorageEntries} from '../e2e/createLoginStorageEntries';
import {testWithBackend} from '../e2e/testWithBackend';
import {projectRoot} from '../scripts/buildApp';
import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {Phone} from './Phone';
import type {DeviceOptions} from './phone/Device';

export {expect};

type StartPhoneOptions = Omit<DeviceOptions, 'backendHost'> & {
  /** Starts the app with a worker of this role already logged in. */
  role?: ChargerType;
};

interface PhoneFixtures {
  /** Starts the app on a simulated phone. */
  startPhone: (options?: StartPhoneOptions) => Phone;
}

export const test = testWithBackend.extend<PhoneFixtures>({
  startPhone: async ({backend, devBackend}, use) => {
    const phones: Phone[] = [];
    await use(({role, ...options} = {}) => {
      // The login entries come last in the new map, so with a `role` they replace saved entries
      // under the same keys.
      const {asyncStorage, ...storage} = options.storage ?? {};
      const phone = new Phone(path.join(projectRoot, 'dist/phoneTests/app.js'), {
        ...options,
        backendHost: new URL(devBackend.url).host,
        storage: {
          ...storage,
          asyncStorage: new Map([...(asyncStorage ?? []), ...(role ? createLoginStorageEntries(backend, role) : [])]),
        },
      });
      phones.push(phone);
      return phone;
    });
    // This includes phones that the test has already killed; their recorded errors stay readable.
    for (const phone of phones) phone.kill();
    expect(
      phones.flatMap(({errors}) => errors),
      'errors in the app, and calls of native functions without a fake',
    ).toEqual([]);
    expect(
      phones.flatMap(({reattachedViews}) => reattachedViews),
      'native views that were detached from the window and attached again',
    ).toEqual([]);
  },
});
