/** A text as an address that holds it. */
export function base64DataUrlFromDataString(text: string): string {
  const bytes = Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte));
  return `data:text/plain;base64,${btoa(bytes.join(''))}`;
}
