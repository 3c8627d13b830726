import {createStackNavigator} from '@react-navigation/stack';

import {MediaViewerScreen} from '../../screens/media/MediaViewerScreen';
import {RequestPasswordResetScreen} from '../../screens/passwordReset/RequestPasswordResetScreen';
import {ResetPasswordScreen} from '../../screens/passwordReset/ResetPasswordScreen';
import type {AppParamList} from './AppParamList';
import {MainDrawerNavigator} from './MainDrawerNavigator';
import {stackScreenOptions} from './stackScreenOptions';

const Stack = createStackNavigator<AppParamList>();

/** The screens of the logged-in app. */
export const AppStackNavigator = () => (
  <Stack.Navigator initialRouteName="MainStack" screenOptions={stackScreenOptions}>
    <Stack.Screen name="MainStack" component={MainDrawerNavigator} />
    <Stack.Screen name="MediaViewerScreen" component={MediaViewerScreen} />
    <Stack.Screen name="RequestPasswordResetScreen" component={RequestPasswordResetScreen} />
    <Stack.Screen name="ResetPasswordScreen" component={ResetPasswordScreen} />
  </Stack.Navigator>
);
