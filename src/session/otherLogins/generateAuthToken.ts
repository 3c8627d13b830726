/**
 * Returns the token for the basic login. Encodes the text as UTF-8 first, because `btoa` throws an error for characters
 * outside Latin-1. Reducers call this function, and an error in a reducer would restart all epics.
 */
export function generateAuthToken(phone: string, deviceId: string): string {
  return btoa(String.fromCharCode(...new TextEncoder().encode(`${phone}:${deviceId}`)));
}
