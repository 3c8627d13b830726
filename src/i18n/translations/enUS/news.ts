export type NewsEntry = {
  /** Year, month and day joined by hyphens. */
  date: string;
  title: string;
  published: 'true' | 'false';
  removed?: 'true';
  /** An HTML fragment. */
  content: string;
  'media@1'?: string;
  'media@2'?: string;
  'media@3'?: string;
};

/** The release notes, newest first, under ids made of a date and a slug ("2025-03-21-release-1.69.0"). */
export const news: Record<string, NewsEntry> = {};
