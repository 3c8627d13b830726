import {expect} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';

/** Returns the bodies of all requests to `path` so far, oldest first. */
export const getRequestBodies = (backend: DevControls, path: string) => backend.getRequests(path).map(({body}) => body);

/**
 * Waits until the requests to `path` have exactly these bodies. Waiting is necessary because the app sometimes sends a
 * request only after the screen has already changed.
 */
export const expectRequestBodies = (backend: DevControls, path: string, bodies: unknown[]) =>
  expect.poll(() => getRequestBodies(backend, path), {message: path}).toEqual(bodies);
