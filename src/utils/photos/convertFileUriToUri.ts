const FILE_URI_PREFIX = 'file://';

/** Adds the `file://` prefix that uploads need, or removes it if it's already there. */
export const convertFileUriToUri = (uri: string): string =>
  uri.startsWith(FILE_URI_PREFIX) ? uri.slice(FILE_URI_PREFIX.length) : FILE_URI_PREFIX + uri;
