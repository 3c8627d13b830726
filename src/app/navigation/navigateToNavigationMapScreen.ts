import {navigationService} from './navigationService';

/**
 * Opens the navigation map on top of the collection map, so that closing it always leads back to the collection map.
 */
export const navigateToNavigationMapScreen = () =>
  navigationService.navigate('MainStack', {
    screen: 'CollectionStack',
    params: {screen: 'NavigationMapScreen', pop: true, initial: false},
  });
