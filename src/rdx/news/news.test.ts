import {isPreliveStage} from '../../app/config/stage';
import type {RootState} from '../rootState';
import {selectLatestNewsId, selectNews, selectUnreadNewsCount} from './selectors';

jest.mock('../../app/config/stage', () => ({isPreliveStage: jest.fn()}));

const createStateWithNews = (news: object | undefined, latestViewed: string | null = null) =>
  ({locale: {locale: 'en-US', translations: {news}}, news: {latestViewed}}) as unknown as RootState;
const createNewsEntry = (date: string, fields = {}) => ({
  date,
  title: 'Title',
  content: '',
  published: 'true',
  ...fields,
});

const news = {
  unreadable: createNewsEntry('soon', {published: 'false'}),
  old: createNewsEntry('2025-03-09'),
  young: createNewsEntry('2025-03-12'),
  withdrawn: createNewsEntry('2026-03-01', {removed: 'true'}),
  draft: createNewsEntry('2026-03-02', {published: 'false'}),
  untitled: createNewsEntry('2026-03-03', {title: ''}),
  'release-1.2.0': createNewsEntry('2026-03-04', {
    'media@1': 'https://media.test/a.png',
    'media@2': 'https://media.test/b.mp4',
  }),
};

beforeEach(() => jest.useFakeTimers({now: new Date(2026, 2, 10, 12)}));
afterEach(() => jest.useRealTimers());

test.each([
  ['prelive', ['release-1.2.0', 'draft', 'young', 'unreadable']],
  ['live', ['release-1.2.0', 'young', 'unreadable']],
])('shows the right entries on stage "%s", newest first', (stage, ids) => {
  jest.mocked(isPreliveStage).mockReturnValue(stage === 'prelive');
  const items = selectNews(createStateWithNews({...news}));
  expect(items.map(({id}) => id)).toEqual(ids);
  expect(items.at(-1)!.date).toBeNull();
  expect(items[0]!.media).toEqual(['https://media.test/a.png', 'https://media.test/b.mp4']);
});

test.each([
  [null, 3],
  ['release-1.2.0', 0],
  ['young', 1],
  ['old', 3],
])('after viewing %s, %s entries are unread', (latestViewed, count) => {
  jest.mocked(isPreliveStage).mockReturnValue(false);
  expect(selectUnreadNewsCount(createStateWithNews({...news}, latestViewed))).toBe(count);
});

test('has no unread entries if there are no news', () => {
  const state = createStateWithNews(undefined);
  expect([selectLatestNewsId(state), selectUnreadNewsCount(state)]).toEqual([null, 0]);
});
