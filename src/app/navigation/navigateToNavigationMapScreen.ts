import {navigationService} from './navigationService';

/**
 * Opens the map of the tasks navigation on top of the collection map, so that closing it always leads to the collection
 * map.
 */
export const navigateToNavigationMapScreen = () =>
  navigationService.navigate('MainStack', {
    screen: 'CollectionStack',
    params: {screen: 'NavigationMapScreen', pop: true, initial: false},
  });
