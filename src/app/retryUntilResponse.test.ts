import {TestScheduler} from 'rxjs/testing';

import {retryUntilResponse} from './retryUntilResponse';

/** What each question gets: "a" an answer, "#" a failure, each after the time before it. */
it.each([
  ['an answer in time ends it', ['1s a'], '', '1s a', ['']],
  ['failures are followed after 1 s and 4 s', ['#', '#', 'a'], '', '5s a', ['0 1s 5s']],
  ['without an answer the next question goes out, and the late answer counts', ['7s a', '9s a'], '', '7s a', ['0 6s']],
  ['a return of the network asks at once', ['-', '2s a'], '3s n', '5s a', ['0 3s']],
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
