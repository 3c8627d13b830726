const FILE_PREFIX = 'file://';

/** Turns a photo's path into the address of an upload, and such an address back into the path. */
export const convertFileUriToUri = (uri: string): string =>
  uri.startsWith(FILE_PREFIX) ? uri.slice(FILE_PREFIX.length) : FILE_PREFIX + uri;
