import {navigateToCollectionMapScreen} from './navigateToCollectionMapScreen';
import {navigateToNavigationMapScreen} from './navigateToNavigationMapScreen';
import {navigationService} from './navigationService';

/** Leads back to the map from which the worker came. That of a tasks navigation lies over the collection map. */
export function returnToMap(): void {
  if (navigationService.getOpenRoutes().includes('NavigationMapScreen')) navigateToNavigationMapScreen();
  else navigateToCollectionMapScreen();
}
