const PREFIX = 'file://';

/** Turns a photo's path into the address of an upload, and such an address back into the path. */
export const convertFileUriToUri = (uri: string): string =>
  uri.startsWith(PREFIX) ? uri.slice(PREFIX.length) : PREFIX + uri;
