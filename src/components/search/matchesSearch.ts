/**
 * Returns true if one of the texts contains the search text. Ignores case, and also spaces around the search text,
 * because phone keyboards add them.
 */
export function matchesSearch(search = '', ...texts: string[]): boolean {
  const wanted = search.trim().toLowerCase();
  return texts.some(text => text.toLowerCase().includes(wanted));
}
