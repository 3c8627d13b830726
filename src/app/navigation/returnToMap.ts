import {navigateToCollectionMapScreen} from './navigateToCollectionMapScreen';
import {navigateToNavigationMapScreen} from './navigateToNavigationMapScreen';
import {navigationService} from './navigationService';

/**
 * Returns to the map that the worker came from. The map of a tasks navigation covers the collection map, so check for
 * it first.
 */
export function returnToMap(): void {
  if (navigationService.getOpenRoutes().includes('NavigationMapScreen')) navigateToNavigationMapScreen();
  else navigateToCollectionMapScreen();
}
