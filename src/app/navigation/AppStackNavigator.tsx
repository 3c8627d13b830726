import {createStackNavigator} from '@react-navigation/stack';

import {createLazyScreen} from '../../components/screen/createLazyScreen';
import {RequestPasswordResetScreen} from '../../screens/passwordReset/RequestPasswordResetScreen';
import {ResetPasswordScreen} from '../../screens/passwordReset/ResetPasswordScreen';
import type {AppParamList} from './AppParamList';
import {stackScreenOptions} from './stackScreenOptions';

const MainDrawerNavigator = createLazyScreen(async () => (await import('./MainDrawerNavigator')).MainDrawerNavigator);
const MediaViewerScreen = createLazyScreen(
  async () => (await import('../../screens/media/MediaViewerScreen')).MediaViewerScreen,
);
const TasksNavigationCityAreaSelectScreen = createLazyScreen(
  async () =>
    (await import('../../screens/tasksNavigation/TasksNavigationCityAreaSelectScreen'))
      .TasksNavigationCityAreaSelectScreen,
);
const TasksNavigationEndScreen = createLazyScreen(
  async () => (await import('../../screens/tasksNavigation/TasksNavigationEndScreen')).TasksNavigationEndScreen,
);
const SafetyCheckScreen = createLazyScreen(
  async () => (await import('../../screens/safetyCheck/SafetyCheckScreen')).SafetyCheckScreen,
);
const SafetyCheckConfirmationScreen = createLazyScreen(
  async () => (await import('../../screens/safetyCheck/SafetyCheckConfirmationScreen')).SafetyCheckConfirmationScreen,
);
const VehicleBatteryHatchOpenNavigator = createLazyScreen(
  async () =>
    (await import('../../screens/batteryHatch/VehicleBatteryHatchOpenNavigator')).VehicleBatteryHatchOpenNavigator,
);
const VehicleTaskDescriptionScreen = createLazyScreen(
  async () => (await import('../../screens/vehicleTask/VehicleTaskDescriptionScreen')).VehicleTaskDescriptionScreen,
);
const SearchReportScreen = createLazyScreen(
  async () => (await import('../../screens/searchReport/SearchReportScreen')).SearchReportScreen,
);
const BugReporterIssueScreen = createLazyScreen(
  async () => (await import('../../screens/bugReport/BugReporterIssueScreen')).BugReporterIssueScreen,
);

const Stack = createStackNavigator<AppParamList>();

/** Root stack of the logged-in app. */
export const AppStackNavigator = () => (
  <Stack.Navigator
    initialRouteName="MainStack"
    screenOptions={stackScreenOptions}
    // Keep a bug report open when a screen behind it opens another one, for example after a slow response. By default,
    // the stack would close all screens on top, and the worker's text would be lost.
    UNSTABLE_router={router => ({
      getStateForRouteFocus: (state, key) =>
        state.routes[state.index]?.name === 'BugReporterIssueScreen' ? state : router.getStateForRouteFocus(state, key),
    })}
  >
    <Stack.Screen name="MainStack" component={MainDrawerNavigator} />
    <Stack.Screen name="SafetyCheckScreen" component={SafetyCheckScreen} />
    <Stack.Screen name="SafetyCheckConfirmationScreen" component={SafetyCheckConfirmationScreen} />
    <Stack.Screen name="MediaViewerScreen" component={MediaViewerScreen} />
    <Stack.Screen
      name="VehicleBatteryHatchOpenStack"
      component={VehicleBatteryHatchOpenNavigator}
      options={{gestureEnabled: false}}
    />
    <Stack.Screen name="TasksNavigationCityAreaSelectScreen" options={{gestureEnabled: false}}>
      {({route}) => <TasksNavigationCityAreaSelectScreen route={route} />}
    </Stack.Screen>
    <Stack.Screen
      name="TasksNavigationEndScreen"
      component={TasksNavigationEndScreen}
      options={{gestureEnabled: false}}
    />
    <Stack.Screen name="VehicleTaskDetailsScreen" component={VehicleTaskDescriptionScreen} />
    <Stack.Screen name="SearchReportScreen" component={SearchReportScreen} />
    <Stack.Screen name="RequestPasswordResetScreen" component={RequestPasswordResetScreen} />
    <Stack.Screen name="ResetPasswordScreen" component={ResetPasswordScreen} />
    <Stack.Screen name="BugReporterIssueScreen" component={BugReporterIssueScreen} />
  </Stack.Navigator>
);
