let token = '';
let styleHosts: string[] = [];

/** Sets the access token, which is only sent to hosts that serve one of the map styles. */
export function setMapAccessToken(accessToken: string, styleUrls: string[]): void {
  token = accessToken;
  styleHosts = styleUrls.filter(url => URL.canParse(url)).map(url => new URL(url).host);
}

export function withMapAccessToken(url: string): string {
  if (!token || !URL.canParse(url) || !styleHosts.includes(new URL(url).host)) return url;
  const address = new URL(url);
  address.searchParams.set('access_token', token);
  return address.href;
}
