import {test as base} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {type DevBackend, startDevBackend} from '../devBackend/startDevBackend';

interface BackendFixtures {
  /** Lets tests read and change the backend's state directly. The state is reset before each test. */
  backend: DevControls;
}

/** Base for browser and phone tests. Starts a development backend for each Playwright worker. */
export const testWithBackend = base.extend<BackendFixtures, {devBackend: DevBackend}>({
  devBackend: [
    async ({}, use) => {
      const devBackend = await startDevBackend();
      await use(devBackend);
      await devBackend.close();
    },
    {scope: 'worker'},
  ],
  backend: [
    async ({devBackend}, use) => {
      devBackend.controls.reset();
      await use(devBackend.controls);
    },
    {auto: true},
  ],
});
