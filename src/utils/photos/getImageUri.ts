/** The address by which an image view finds a photo, which may be a bare file path. */
export function getImageUri(uri?: string | null): string | null {
  if (!uri) return null;
  return /^(data|file|https?):/.test(uri) ? uri : `file://${uri}`;
}
