/** Whether a text holds what is searched for. Capitals don't count, nor do blanks around it: phone keyboards add them. */
export function matchesSearch(search = '', ...texts: string[]): boolean {
  const wanted = search.trim().toLowerCase();
  return texts.some(text => text.toLowerCase().includes(wanted));
}
