import {Linking} from 'react-native';

import {NavigationAppId} from './NavigationAppId';

export interface RoutePoint {
  lat: number;
  lng: number;
}

interface NavigationApp {
  name: string;
  /** The app counts as installed if the system can open this link. */
  testLink: string;
  getRouteLink(target: string, source?: string): string;
}

const buildUrl = (address: string, parameters: Record<string, string | undefined>) => {
  const query = Object.entries(parameters).flatMap(([name, value]) =>
    value === undefined ? [] : [`${name}=${encodeURIComponent(value)}`],
  );
  return `${address}?${query.join('&')}`;
};

const navigationAppById: Record<NavigationAppId, NavigationApp> = {
  [NavigationAppId.GOOGLEMAPS]: {
    name: 'Google Maps',
    testLink: 'https://www.google.com/maps',
    getRouteLink: (target, source) =>
      buildUrl('https://www.google.com/maps/dir/', {api: '1', origin: source, destination: target}),
  },
  [NavigationAppId.WAZE]: {
    name: 'Waze',
    testLink: 'waze://',
    getRouteLink: (target, source) =>
      buildUrl('https://waze.com/ul', {ll: target, navigate: 'yes', from: source && `ll.${source}`}),
  },
  [NavigationAppId.APPLEMAPS]: {
    name: 'Maps',
    testLink: 'applemaps://',
    getRouteLink: (target, source) => buildUrl('https://maps.apple.com/', {saddr: source, daddr: target}),
  },
};

export const isNavigationAppAvailableForPlatform = (id: NavigationAppId): boolean => id !== NavigationAppId.APPLEMAPS;

export const getAvailableNavigationApps = (): NavigationAppId[] =>
  Object.values(NavigationAppId).filter(isNavigationAppAvailableForPlatform);

export const getNavigationAppName = (id: NavigationAppId): string => navigationAppById[id].name;

export async function isNavigationAppInstalled(id: NavigationAppId): Promise<boolean> {
  try {
    return await Linking.canOpenURL(navigationAppById[id].testLink);
  } catch {
    return false;
  }
}

interface OpenNavigationAppOptions {
  navigationApp: NavigationAppId;
  target: RoutePoint;
  source?: RoutePoint;
}

export async function openNavigationApp({navigationApp, target, source}: OpenNavigationAppOptions): Promise<void> {
  if (!(await isNavigationAppInstalled(navigationApp))) throw new Error('Navigation app not installed');
  const toText = ({lat, lng}: RoutePoint) => `${lat},${lng}`;
  await Linking.openURL(navigationAppById[navigationApp].getRouteLink(toText(target), source && toText(source)));
}
