export const NavigationAppId = {
  GOOGLEMAPS: 'google-maps',
  WAZE: 'waze',
  APPLEMAPS: 'apple-maps',
} as const;
export type NavigationAppId = (typeof NavigationAppId)[keyof typeof NavigationAppId];
