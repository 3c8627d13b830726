export interface Deferred<Value> {
  promise: Promise<Value>;
  resolve: (value: Value) => void;
  reject: (error: Error) => void;
}

/** Creates a promise that the test can resolve or reject at any time. */
export function createDeferred<Value>(): Deferred<Value> {
  const settle = {} as Pick<Deferred<Value>, 'resolve' | 'reject'>;
  const promise = new Promise<Value>((resolve, reject) => Object.assign(settle, {resolve, reject}));
  return {promise, ...settle};
}
