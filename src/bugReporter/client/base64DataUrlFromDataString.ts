/** Encodes text as a data URL. Unlike `btoa` alone, this supports all Unicode characters. */
export function base64DataUrlFromDataString(text: string): string {
  const bytes = Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte));
  return `data:text/plain;base64,${btoa(bytes.join(''))}`;
}
