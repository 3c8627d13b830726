import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {createLazyScreen} from '../../components/screen/createLazyScreen';
import {DisabledScreen} from '../disabled/DisabledScreen';
import {RequestPasswordResetScreen} from '../passwordReset/RequestPasswordResetScreen';
import {ResetPasswordScreen} from '../passwordReset/ResetPasswordScreen';
import {LoginScreen} from './LoginScreen';

const MediaViewerScreen = createLazyScreen(async () => (await import('../media/MediaViewerScreen')).MediaViewerScreen);
const BugReporterIssueScreen = createLazyScreen(
  async () => (await import('../bugReport/BugReporterIssueScreen')).BugReporterIssueScreen,
);

const Stack = createStackNavigator<AppParamList>();

interface AuthNavigatorProps {
  initialRouteName: 'DisabledScreen' | 'LoginScreen';
}

/** Screens for workers who aren't logged in, and for disabled versions of the app. */
export const AuthNavigator = ({initialRouteName}: AuthNavigatorProps) => (
  <Stack.Navigator initialRouteName={initialRouteName} screenOptions={stackScreenOptions}>
    <Stack.Screen name="DisabledScreen" component={DisabledScreen} />
    <Stack.Screen name="LoginScreen" component={LoginScreen} />
    <Stack.Screen name="MediaViewerScreen" component={MediaViewerScreen} />
    <Stack.Screen name="RequestPasswordResetScreen" component={RequestPasswordResetScreen} />
    <Stack.Screen name="ResetPasswordScreen" component={ResetPasswordScreen} />
    <Stack.Screen name="BugReporterIssueScreen" component={BugReporterIssueScreen} />
  </Stack.Navigator>
);
