/**
 * Returns true if one of the texts contains the search text. Ignores case and surrounding spaces, because phone
 * keyboards add spaces.
 */
export function matchesSearch(search = '', ...texts: string[]): boolean {
  const wanted = search.trim().toLowerCase();
  return texts.some(text => text.toLowerCase().includes(wanted));
}
