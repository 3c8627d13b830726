import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DisabledScreen} from '../disabled/DisabledScreen';
import {MediaViewerScreen} from '../media/MediaViewerScreen';
import {RequestPasswordResetScreen} from '../passwordReset/RequestPasswordResetScreen';
import {ResetPasswordScreen} from '../passwordReset/ResetPasswordScreen';
import {LoginScreen} from './LoginScreen';

// Without a style, a card as large as the page grows with its content.
const screenOptions = {headerShown: false, animation: 'none', cardStyle: {flex: 1}} as const;

const Stack = createStackNavigator<AppParamList>();

interface AuthNavigatorProps {
  initialRouteName: 'DisabledScreen' | 'LoginScreen';
}

/** The screens shown while nobody is logged in or the app is disabled. */
export const AuthNavigator = ({initialRouteName}: AuthNavigatorProps) => (
  <Stack.Navigator initialRouteName={initialRouteName} screenOptions={screenOptions}>
    <Stack.Screen name="DisabledScreen" component={DisabledScreen} />
    <Stack.Screen name="LoginScreen" component={LoginScreen} />
    <Stack.Screen name="MediaViewerScreen" component={MediaViewerScreen} />
    <Stack.Screen name="RequestPasswordResetScreen" component={RequestPasswordResetScreen} />
    <Stack.Screen name="ResetPasswordScreen" component={ResetPasswordScreen} />
  </Stack.Navigator>
);
