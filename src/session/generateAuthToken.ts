/**
 * Returns the token of the basic login. Encodes it as UTF-8 first, because `btoa` throws an error for non-Latin
 * characters, and this function is called in a reducer.
 */
export function generateAuthToken(phone: string, deviceId: string): string {
  return btoa(String.fromCharCode(...new TextEncoder().encode(`${phone}:${deviceId}`)));
}
