/** The path in the form in which it can follow another segment and a slash. */
const getNormalizedPath = (path: string): string => path.replace(/^\/+/, '');

export const HttpRequestUrl = {
  getNormalizedPath,
  /** Puts the path behind the base address's own. */
  buildRequestUrl(baseUrl: string, path: string): URL {
    const url = new URL(baseUrl);
    url.pathname = `${url.pathname.replace(/\/+$/, '')}/${getNormalizedPath(path)}`;
    return url;
  },
};
