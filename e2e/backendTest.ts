import {test as base} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {type DevBackend, startDevBackend} from '../devBackend/startDevBackend';
import {webRoot} from '../scripts/buildApp';

export interface BackendFixtures {
  /** Reads and changes the backend behind the app's back. Every test starts with a fresh city. */
  backend: DevControls;
}

/** What browser and phone tests have in common. */
export const backendTest = base.extend<BackendFixtures, {devBackend: DevBackend}>({
  devBackend: [
    async ({}, use) => {
      const devBackend = await startDevBackend({webRoot});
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
