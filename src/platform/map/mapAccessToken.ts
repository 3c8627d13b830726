import {TransformRequestManager} from '@maplibre/maplibre-react-native';

/** Adds the access token to map requests, but only if they go to a host that serves one of the map styles. */
export function setMapAccessToken(accessToken: string, styleUrls: string[]): void {
  if (!accessToken) return;
  const hosts = styleUrls.flatMap(url => /^https?:\/\/([^/?#]+)/.exec(url)?.[1] ?? []);
  for (const host of new Set(hosts)) {
    const match = `^https?://${host.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}[/?]`;
    TransformRequestManager.addUrlSearchParam({id: `map-${host}`, match, name: 'access_token', value: accessToken});
  }
}
