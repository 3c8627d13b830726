const getNormalizedPath = (path: string): string => path.replace(/^\/+/, '');

export const HttpRequestUrl = {
  getNormalizedPath,
  /** Appends the path to the base URL, which may already have a path. */
  buildRequestUrl(baseUrl: string, path: string): URL {
    const url = new URL(baseUrl);
    url.pathname = `${url.pathname.replace(/\/+$/, '')}/${getNormalizedPath(path)}`;
    return url;
  },
};
