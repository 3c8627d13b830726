const RETRY_DELAY_MS = 2000;

/**
 * Loads a module, and retries until its code has been downloaded. In a browser, the code comes from the network, which
 * may be temporarily unavailable.
 */
export async function loadModuleWithRetry<T>(load: () => Promise<T>): Promise<T> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      if (!(error instanceof Error) || error.name !== 'AsyncRequireError') throw error;
      await new Promise(resolve => setTimeout(resolve, RETRY_DELAY_MS));
    }
  }
}
