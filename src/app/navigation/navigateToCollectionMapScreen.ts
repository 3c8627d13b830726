import type {CollectionMapScreenParams} from './AppParamList';
import {navigationService} from './navigationService';

/** Leads back to the map from wherever the worker is, and closes what lies above it. */
export const navigateToCollectionMapScreen = (params: CollectionMapScreenParams = {}) =>
  navigationService.navigate('MainStack', {
    screen: 'CollectionStack',
    params: {screen: 'CollectionMapScreen', params, pop: true},
  });
