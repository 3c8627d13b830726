import {TestScheduler} from 'rxjs/testing';

import {retryUntilResponse} from './retryUntilResponse';

/**
 * `responses` contains one marble diagram per request: "a" is a response and "#" is a failure. A time such as "7s" is
 * the delay before it.
 */
it.each([
  ['completes with the first response', ['1s a'], '', '1s a', ['']],
  ['retries 1 s after the first failure and 4 s after the second', ['#', '#', 'a'], '', '5s a', ['0 1s 5s']],
  ['retries if there is no response, but still accepts a late one', ['7s a', '9s a'], '', '7s a', ['0 6s']],
  ['retries immediately when the network returns', ['-', '2s a'], '3s n', '5s a', ['0 3s']],
])('%s', (_name, responses, network, expected, [requestTimes]) => {
  const scheduler = new TestScheduler((actual, wanted) => expect(actual).toEqual(wanted));
  scheduler.run(({cold, hot, expectObservable, flush}) => {
    const times: number[] = [];
    const output$ = retryUntilResponse({
      sendRequest: () => {
        const response = responses[times.length] ?? '-';
        times.push(scheduler.now());
        return cold(response) as never;
      },
      backOnline$: hot(network || '-'),
      onNoResponse: () => {},
    });
    expectObservable(output$).toBe(expected.replace('a', '(a|)'));
    flush();
    if (requestTimes) expect(times.map(time => (time ? `${time / 1000}s` : '0')).join(' ')).toBe(requestTimes);
  });
});
