import type {Page, Route} from '@playwright/test';

/** Resolves with the next request to `path`. The request doesn't reach the server until you call `continue` on it. */
export const holdNextRequest = (page: Page, path: string): Promise<Route> =>
  new Promise(resolve => void page.route(`**${path}*`, resolve, {times: 1}));
