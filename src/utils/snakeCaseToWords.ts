/** Formats a backend value that has no translation. For example, "city_official" becomes "City official". */
export function snakeCaseToWords(value: string): string {
  const words = value.replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}
