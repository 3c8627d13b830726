import {TransformRequestManager} from '@maplibre/maplibre-react-native';

let token = '';

/** Adds the access token to map requests, but only if they go to a host that serves one of the map styles. */
export function setMapAccessToken(accessToken: string, styleUrls: string[]): void {
  token = accessToken;
  if (!accessToken) return;
  const hosts = styleUrls.flatMap(url => /^https?:\/\/([^/?#]+)/.exec(url)?.[1] ?? []);
  for (const host of new Set(hosts)) {
    const match = `^https?://${host.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}[/?]`;
    TransformRequestManager.addUrlSearchParam({id: `map-${host}`, match, name: 'access_token', value: accessToken});
  }
}

/** Adds the access token to the URL of a map style. Use this for requests that the map doesn't send itself. */
export const withMapAccessToken = (styleUrl: string): string =>
  token ? `${styleUrl}${styleUrl.includes('?') ? '&' : '?'}access_token=${encodeURIComponent(token)}` : styleUrl;
