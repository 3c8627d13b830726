/** A value of the backend that has no text: "city_official" reads "City official". */
export function snakeCaseToWords(value: string): string {
  const words = value.replaceAll('_', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}
