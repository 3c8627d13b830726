const FILE_URI_PREFIX = 'file://';

/**
 * Toggles the `file://` prefix: adds it to a plain path, and removes it from a file URI. Uploads need the prefix, so
 * pass the plain path that the camera returns.
 */
export const convertFileUriToUri = (uri: string): string =>
  uri.startsWith(FILE_URI_PREFIX) ? uri.slice(FILE_URI_PREFIX.length) : FILE_URI_PREFIX + uri;
