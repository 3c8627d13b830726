let token = '';
let styleHosts: string[] = [];

/** The token goes to the hosts of the styles, and to no other. */
export function setMapAccessToken(accessToken: string, styleUrls: string[]): void {
  token = accessToken;
  styleHosts = styleUrls.filter(url => URL.canParse(url)).map(url => new URL(url).host);
}

export function addMapAccessToken(url: string): string {
  if (!token || !URL.canParse(url) || !styleHosts.includes(new URL(url).host)) return url;
  const address = new URL(url);
  address.searchParams.set('access_token', token);
  return address.href;
}
