let token = '';
let hosts: string[] = [];

/** The token goes to the hosts of the styles, and to no other. */
export function setMapAccess(accessToken: string, styleUrls: string[]): void {
  token = accessToken;
  hosts = styleUrls.filter(url => URL.canParse(url)).map(url => new URL(url).host);
}

export function addMapAccess(url: string): string {
  if (!token || !URL.canParse(url) || !hosts.includes(new URL(url).host)) return url;
  const address = new URL(url);
  address.searchParams.set('access_token', token);
  return address.href;
}
