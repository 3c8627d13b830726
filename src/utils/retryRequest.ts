export interface RetryOptions {
  /** Maximum number of attempts, including the first one. */
  retries?: number;
  /** Number of the current attempt, starting at 1. Set by `retryRequest` itself when it retries. */
  current?: number;
  /** Returns the delay in milliseconds after the given failed attempt. */
  getDelay?(attempt: number): number;
  shouldRetry?(error: unknown): boolean;
  /** Called after each failed attempt that will be retried, before the delay. */
  onRetry?(attempt: number): void;
}

/** Retries a failed call. By default, makes up to three attempts, with delays of 1 s and 4 s. */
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
