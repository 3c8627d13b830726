export interface RetryOptions {
  /** The highest number of tries, the first included. */
  retries?: number;
  /** The number of the try about to be made. */
  current?: number;
  /** Milliseconds to wait after the given failed try. */
  getDelay?(attempt: number): number;
  shouldRetry?(error: unknown): boolean;
  /** Told of the failed try at once, before the wait. */
  onRetry?(attempt: number): void;
}

/** Repeats a failed call, by default up to three tries, 1 s and 4 s apart. */
export async function retryRequest<Result>(call: () => Promise<Result>, options: RetryOptions = {}): Promise<Result> {
  const {retries = 3, current = 1, getDelay = attempt => attempt ** 2 * 1000, shouldRetry, onRetry} = options;
  try {
    return await call();
  } catch (error) {
    if (current >= retries || shouldRetry?.(error) === false) throw error;
    onRetry?.(current);
    await new Promise(resolve => setTimeout(resolve, getDelay(current)));
    return retryRequest(call, {...options, current: current + 1});
  }
}
