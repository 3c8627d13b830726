import {HttpInterceptorUserIsolation} from './HttpInterceptorUserIsolation';
import type {HttpRequest} from './HttpRequest';

it.each([
  ['an answer to the same user', 1, 1, true, true],
  ['an answer without a login', undefined, undefined, true, true],
  ['nothing to another user', 1, 2, true, false],
  ['nothing once nobody is logged in', 1, undefined, true, false],
  ['nothing of before the login', undefined, 1, true, false],
  ['an answer that belongs to nobody', 1, 2, false, true],
])('brings %s', async (_name, before, after, enabled, isBrought) => {
  for (const flushPromises of [() => Promise.resolve('answer'), () => Promise.reject(new Error('failure'))]) {
    let userId: number | undefined = before;
    const interceptor = new HttpInterceptorUserIsolation(() => userId);
    const onSettled = jest.fn();
    void interceptor
      .intercept({meta: {auth: {enabled}}} as HttpRequest, () => {
        userId = after;
        return flushPromises() as never;
      })
      .then(onSettled, onSettled);
    await new Promise(resolve => setTimeout(resolve));
    expect(onSettled).toHaveBeenCalledTimes(isBrought ? 1 : 0);
  }
});
