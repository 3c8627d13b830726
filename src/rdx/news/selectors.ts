import {isValid} from 'date-fns/isValid';
import {parse} from 'date-fns/parse';
import {createSelector} from 'reselect';

import {appConfig} from '../../app/config/appConfig';
import {isPreliveStage} from '../../app/config/stage';
import type {NewsEntry} from '../../i18n/translations/enUS/news';
import {crashReporter} from '../../utils/crashReporter';
import {selectAppTranslations} from '../locale/selectors';
import type {RootState} from '../rootState';

export interface NewsItem {
  id: string;
  title: string;
  /** HTML fragment. */
  content: string;
  date: Date | null;
  published: string;
  removed?: string;
  /** URLs of images and videos. */
  media: string[];
}

const DAY_MS = 86_400_000;
const MAX_NEWS_AGE_DAYS = 365;

/**
 * Converts file names to URLs, and leaves URLs unchanged. Omits the file names if the build has no URL for news media.
 */
function toMediaUris(names: string[]): string[] {
  const {newsMediaUrl} = appConfig;
  return names.flatMap(name => {
    if (/^https?:/.test(name)) return [name];
    return newsMediaUrl ? [`${newsMediaUrl}/${name}`] : [];
  });
}

function parseNewsDate(id: string, text: string, now: number): Date | null {
  const date = parse(text, 'yyyy-MM-dd', now);
  if (isValid(date)) return date;
  crashReporter.captureException(new Error(`Failed to parse date: ${text} from news item: ${id}`));
  return null;
}

function isVisible({date, removed, published}: NewsItem, now: number): boolean {
  if (!date) return true;
  if (removed === 'true') return false;
  return (isPreliveStage() || published === 'true') && (now - date.getTime()) / DAY_MS < MAX_NEWS_AGE_DAYS;
}

/** Returns the visible news, newest first. */
export const selectNews = createSelector([selectAppTranslations], (catalogue): NewsItem[] => {
  const now = Date.now();
  const entries = (catalogue as {news?: Record<string, NewsEntry | undefined>}).news ?? {};
  return Object.entries(entries)
    .flatMap(([id, entry]): NewsItem[] => {
      if (!entry?.date || !entry.title) return [];
      const {title, content, published, removed} = entry;
      const media = Object.entries(entries[id]!).flatMap(([key, value]) => (key.startsWith('media') ? [value] : []));
      return [
        {id, title, content, published, removed, date: parseNewsDate(id, entry.date, now), media: toMediaUris(media)},
      ];
    })
    .filter(item => isVisible(item, now))
    .sort((a, b) => (b.date?.getTime() ?? 0) - (a.date?.getTime() ?? 0));
});

export const selectNewsCount = (state: RootState): number => selectNews(state).length;
export const selectLatestNewsId = (state: RootState): string | null => selectNews(state)[0]?.id ?? null;
export const selectLatestViewedNewsId = (state: RootState): string | null => state.news.latestViewed;

/**
 * Returns how many news items are newer than the one with the given ID. If the list doesn't contain that ID, all items
 * count as newer.
 */
export function countNewerNews(news: readonly NewsItem[], id: string | null): number {
  const index = news.findIndex(item => item.id === id);
  return index < 0 ? news.length : index;
}

export const selectUnreadNewsCount = createSelector([selectNews, selectLatestViewedNewsId], countNewerNews);
