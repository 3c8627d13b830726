import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {createLazyScreen} from '../../components/screen/createLazyScreen';
import {ActiveCityChangeScreen} from './ActiveCityChangeScreen';
import {LanguageChangeScreen} from './LanguageChangeScreen';
import {NavigationAppChangeScreen} from './NavigationAppChangeScreen';
import {SettingsScreen} from './SettingsScreen';

const Stack = createStackNavigator<AppParamList>();

// Loaded on demand, because the list of libraries is long and rarely opened.
const OpenSourceLicensesScreen = createLazyScreen(
  async () => (await import('./OpenSourceLicensesScreen')).OpenSourceLicensesScreen,
);

export const SettingsNavigator = () => (
  <Stack.Navigator initialRouteName="SettingsScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="SettingsScreen" component={SettingsScreen} />
    <Stack.Screen name="ActiveCityChangeScreen" component={ActiveCityChangeScreen} />
    <Stack.Screen name="NavigationAppChangeScreen" component={NavigationAppChangeScreen} />
    <Stack.Screen name="LanguageChangeScreen" component={LanguageChangeScreen} />
    <Stack.Screen name="OpenSourceLicensesScreen" component={OpenSourceLicensesScreen} />
  </Stack.Navigator>
);
