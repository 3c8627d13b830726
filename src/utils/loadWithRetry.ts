const RETRY_DELAY_MS = 2000;

/** In a browser the code comes by the network, which may be away: then what needs it waits. */
export async function loadWithRetry<T>(load: () => Promise<T>): Promise<T> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      if (!(error instanceof Error) || error.name !== 'AsyncRequireError') throw error;
      await new Promise(resolve => setTimeout(resolve, RETRY_DELAY_MS));
    }
  }
}
