import type {StackNavigationOptions} from '@react-navigation/stack';

import {Colors} from '../../uikit';

/** Header options for a stack that contains the bug reporter's screens. */
export const defaultScreenOptions: StackNavigationOptions = {
  headerShadowVisible: false,
  headerLeft: () => null,
  headerTitleAlign: 'center',
  headerTitleStyle: {
    fontFamily: 'InterVar-Semibold-20',
    fontSize: 20,
    fontWeight: 'bold',
    color: Colors.neutral900,
  },
  cardStyle: {backgroundColor: Colors.white},
};
