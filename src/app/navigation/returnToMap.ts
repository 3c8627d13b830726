import {navigateToCollectionMapScreen} from './navigateToCollectionMapScreen';
import {navigateToNavigationMapScreen} from './navigateToNavigationMapScreen';
import {navigationService} from './navigationService';

/**
 * Returns to the map that the worker came from. The navigation map opens on top of the collection map, so if both are
 * open, the worker came from the navigation map.
 */
export function returnToMap(): void {
  if (navigationService.getOpenRouteNames().includes('NavigationMapScreen')) navigateToNavigationMapScreen();
  else navigateToCollectionMapScreen();
}
