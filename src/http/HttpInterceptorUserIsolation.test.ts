import {HttpInterceptorUserIsolation} from './HttpInterceptorUserIsolation';
import type {HttpRequest} from './HttpRequest';

it.each([
  ['delivers a response to the same user', 1, 1, true, true],
  ['delivers a response while nobody is logged in', undefined, undefined, true, true],
  ['drops the result if another user has logged in', 1, 2, true, false],
  ['drops the result after a logout', 1, undefined, true, false],
  ['drops the result of a request from before the login', undefined, 1, true, false],
  ['delivers the response to a request without auth to any user', 1, 2, false, true],
])('%s', async (_name, before, after, enabled, isDelivered) => {
  for (const respond of [() => Promise.resolve('response'), () => Promise.reject(new Error('failure'))]) {
    let userId: number | undefined = before;
    const interceptor = new HttpInterceptorUserIsolation(() => userId);
    const onSettled = jest.fn();
    void interceptor
      .intercept({meta: {auth: {enabled}}} as HttpRequest, () => {
        userId = after;
        return respond() as never;
      })
      .then(onSettled, onSettled);
    await new Promise(resolve => setTimeout(resolve));
    expect(onSettled).toHaveBeenCalledTimes(isDelivered ? 1 : 0);
  }
});
