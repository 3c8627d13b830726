import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {lazyScreen} from '../../components/screen/lazyScreen';
import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {CollectionMapScreen} from './CollectionMapScreen';

const CollectionQRScannerScreen = lazyScreen(
  async () => (await import('./CollectionQRScannerScreen')).CollectionQRScannerScreen,
);
const ReportedIssuesScreen = lazyScreen(
  async () => (await import('../vehicleIssues/ReportedIssuesScreen')).ReportedIssuesScreen,
);
const ReportedIssuesInspectionScreen = lazyScreen(
  async () => (await import('../vehicleIssues/ReportedIssuesInspectionScreen')).ReportedIssuesInspectionScreen,
);

const RebalanceDeployQrScannerScreen = lazyScreen(
  async () => (await import('./RebalanceDeployQrScannerScreen')).RebalanceDeployQrScannerScreen,
);
const NavigationMapScreen = lazyScreen(
  async () => (await import('../tasksNavigation/NavigationMapScreen')).NavigationMapScreen,
);
const LicensePlateQrScannerScreen = lazyScreen(
  async () => (await import('./LicensePlateQrScannerScreen')).LicensePlateQrScannerScreen,
);
const ReportIssuesAndCollectQRScannerScreen = lazyScreen(
  async () =>
    (await import('../reportIssues/ReportIssuesAndCollectQRScannerScreen')).ReportIssuesAndCollectQRScannerScreen,
);
const ReportIssuesAndCollectSelectScreen = lazyScreen(
  async () => (await import('../reportIssues/ReportIssuesAndCollectSelectScreen')).ReportIssuesAndCollectSelectScreen,
);
const ReportIssuesAndCollectConfirmScreen = lazyScreen(
  async () => (await import('../reportIssues/ReportIssuesAndCollectConfirmScreen')).ReportIssuesAndCollectConfirmScreen,
);
const OnStreetRepairInspectScreen = lazyScreen(
  async () => (await import('../onStreetRepair/OnStreetRepairInspectScreen')).OnStreetRepairInspectScreen,
);

const Stack = createStackNavigator<AppParamList>();

export const CollectionNavigator = () => (
  <Stack.Navigator initialRouteName="CollectionMapScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="CollectionMapScreen" component={CollectionMapScreen} />
    <Stack.Screen name="NavigationMapScreen" component={NavigationMapScreen} options={{gestureEnabled: false}} />
    <Stack.Screen name="CollectionQrScannerScreen" component={CollectionQRScannerScreen} />
    <Stack.Screen name="RebalanceDeployQrScannerScreen" component={RebalanceDeployQrScannerScreen} />
    <Stack.Screen name="LicensePlateQrScannerScreen" component={LicensePlateQrScannerScreen} />
    <Stack.Screen name="ReportedIssuesScreen" component={ReportedIssuesScreen} />
    <Stack.Screen name="ReportedIssuesInspectionScreen" component={ReportedIssuesInspectionScreen} />
    <Stack.Screen name="ReportIssuesAndCollectQRScannerScreen" component={ReportIssuesAndCollectQRScannerScreen} />
    <Stack.Screen
      name="ReportIssuesAndCollectSelectScreen"
      component={ReportIssuesAndCollectSelectScreen}
      initialParams={{reportContext: IssueReportContext.VEHICLE_COLLECTION}}
    />
    <Stack.Screen name="ReportIssuesAndCollectConfirmScreen" component={ReportIssuesAndCollectConfirmScreen} />
    <Stack.Screen name="OnStreetRepairInspectScreen" component={OnStreetRepairInspectScreen} />
  </Stack.Navigator>
);
