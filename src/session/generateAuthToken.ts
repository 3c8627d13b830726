/** The basic login's token. Its bytes are UTF-8, for Base64 refuses other characters, and this runs in a reducer. */
export function generateAuthToken(phone: string, deviceId: string): string {
  return btoa(String.fromCharCode(...new TextEncoder().encode(`${phone}:${deviceId}`)));
}
