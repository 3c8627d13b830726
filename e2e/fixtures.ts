import '../src/components/testIds/globalTestIds';
import '../src/i18n/globalMessageIds';

import {expect} from '@playwright/test';

import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {delayFirstGeolocation} from './delayFirstGeolocation';
import {openAppAs} from './openAppAs';
import {testWithBackend} from './testWithBackend';

export {expect};

export interface TestFixtures {
  /**
   * Opens the app at `path` (default: "/") as a logged-in user with this role. If the test needs a certain backend
   * state, set it up first.
   */
  openAs: (role: ChargerType, path?: string) => Promise<void>;
  /**
   * External hosts that the app may open in this test. They respond with an empty page. Requests to any other host fail
   * the test.
   */
  allowedHosts: string[];
}

export const test = testWithBackend.extend<TestFixtures>({
  openAs: ({page, backend}, use) => use((role, path) => openAppAs(page, backend, role, path)),
  baseURL: ({devBackend}, use) => use(devBackend.url),
  allowedHosts: [[], {option: true}],
  context: async ({context, devBackend, allowedHosts}, use) => {
    const faults: string[] = [];
    await context.addInitScript(delayFirstGeolocation, 300);
    context.on('weberror', webError => faults.push(String(webError.error().stack ?? webError.error())));
    await context.route(
      url => url.protocol.startsWith('http') && url.origin !== devBackend.url,
      route => {
        const {hostname} = new URL(route.request().url());
        if (allowedHosts.includes(hostname)) return route.fulfill({contentType: 'text/html', body: ''});
        faults.push(`Request to a foreign host: ${route.request().url()}`);
        return route.abort();
      },
    );
    await use(context);
    expect(faults, 'uncaught errors and foreign requests').toEqual([]);
  },
});
