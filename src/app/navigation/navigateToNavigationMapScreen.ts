import {navigationService} from './navigationService';

/** Opens the map of a tasks navigation, always over the collection map, to which its ways out lead. */
export const navigateToNavigationMapScreen = () =>
  navigationService.navigate('MainStack', {
    screen: 'CollectionStack',
    params: {screen: 'NavigationMapScreen', pop: true, initial: false},
  });
