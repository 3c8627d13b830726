import type {CollectionMapScreenParams} from './AppParamList';
import {navigationService} from './navigationService';

/** Returns to the collection map from any screen and closes the screens on top of it. */
export const navigateToCollectionMapScreen = (params: CollectionMapScreenParams = {}) =>
  navigationService.navigate('MainStack', {
    screen: 'CollectionStack',
    params: {screen: 'CollectionMapScreen', params, pop: true},
  });
