import {Linking} from 'react-native';

import {NavigationAppId} from './NavigationAppId';

export interface Place {
  lat: number;
  lng: number;
}

interface NavigationApp {
  name: string;
  /** The system opens it only where the app is installed. */
  testLink: string;
  getRouteLink(target: string, source?: string): string;
}

const link = (address: string, parameters: Record<string, string | undefined>) => {
  const query = Object.entries(parameters).flatMap(([name, value]) =>
    value === undefined ? [] : [`${name}=${encodeURIComponent(value)}`],
  );
  return `${address}?${query.join('&')}`;
};

const navigationApps: Record<NavigationAppId, NavigationApp> = {
  [NavigationAppId.GOOGLEMAPS]: {
    name: 'Google Maps',
    testLink: 'https://www.google.com/maps',
    getRouteLink: (destination, origin) => link('https://www.google.com/maps/dir/', {api: '1', origin, destination}),
  },
  [NavigationAppId.WAZE]: {
    name: 'Waze',
    testLink: 'waze://',
    getRouteLink: (target, source) =>
      link('https://waze.com/ul', {ll: target, navigate: 'yes', from: source && `ll.${source}`}),
  },
  [NavigationAppId.APPLEMAPS]: {
    name: 'Maps',
    testLink: 'applemaps://',
    getRouteLink: (daddr, saddr) => link('https://maps.apple.com/', {saddr, daddr}),
  },
};

export const isNavigationAppAvailableForPlatform = (id: NavigationAppId): boolean => id !== NavigationAppId.APPLEMAPS;

export const getAvailableNavigationApps = (): NavigationAppId[] =>
  Object.values(NavigationAppId).filter(isNavigationAppAvailableForPlatform);

export const getNavigationAppName = (id: NavigationAppId): string => navigationApps[id].name;

export async function isNavigationAppInstalled(id: NavigationAppId): Promise<boolean> {
  try {
    return await Linking.canOpenURL(navigationApps[id].testLink);
  } catch {
    return false;
  }
}

interface Route {
  navigationApp: NavigationAppId;
  target: Place;
  source?: Place;
}

export async function openNavigationApp({navigationApp, target, source}: Route): Promise<void> {
  if (!(await isNavigationAppInstalled(navigationApp))) throw new Error('Navigation app not installed');
  const toText = ({lat, lng}: Place) => `${lat},${lng}`;
  await Linking.openURL(navigationApps[navigationApp].getRouteLink(toText(target), source && toText(source)));
}
