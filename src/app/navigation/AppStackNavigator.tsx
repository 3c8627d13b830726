import {createStackNavigator} from '@react-navigation/stack';

import {MediaViewerScreen} from '../../screens/media/MediaViewerScreen';
import {RequestPasswordResetScreen} from '../../screens/passwordReset/RequestPasswordResetScreen';
import {ResetPasswordScreen} from '../../screens/passwordReset/ResetPasswordScreen';
import {SettingsScreen} from '../../screens/settings/SettingsScreen';
import type {AppParamList} from './AppParamList';

const Stack = createStackNavigator<AppParamList>();

/** The screens of the logged-in app. */
export const AppStackNavigator = () => (
  <Stack.Navigator initialRouteName="MainStack" screenOptions={{headerShown: false, animation: 'none'}}>
    <Stack.Screen name="MainStack" component={SettingsScreen} />
    <Stack.Screen name="MediaViewerScreen" component={MediaViewerScreen} />
    <Stack.Screen name="RequestPasswordResetScreen" component={RequestPasswordResetScreen} />
    <Stack.Screen name="ResetPasswordScreen" component={ResetPasswordScreen} />
  </Stack.Navigator>
);
