/**
 * True if one of the texts contains the search text. Ignores case and surrounding spaces, which phone keyboards add.
 */
export function matchesSearch(search = '', ...texts: string[]): boolean {
  const wanted = search.trim().toLowerCase();
  return texts.some(text => text.toLowerCase().includes(wanted));
}
