/** Returns a URI that image components can load. Accepts plain file paths as well. */
export function getImageUri(uri?: string | null): string | null {
  if (!uri) return null;
  return /^(data|file|https?):/.test(uri) ? uri : `file://${uri}`;
}
