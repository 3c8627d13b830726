import {retryRequest} from './retryRequest';

const RETRY_DELAY_MS = 2000;

/**
 * Loads a module, and retries until its code has been downloaded. In a browser, the code comes from the network, which
 * may be temporarily unavailable.
 */
export const loadModuleWithRetry = <Module>(load: () => Promise<Module>): Promise<Module> =>
  retryRequest(load, {
    retries: Infinity,
    getDelay: () => RETRY_DELAY_MS,
    shouldRetry: error => error instanceof Error && error.name === 'AsyncRequireError',
  });
