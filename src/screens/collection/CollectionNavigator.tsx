import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {createLazyScreen} from '../../components/screen/createLazyScreen';
import {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import {CollectionMapScreen} from './CollectionMapScreen';

const CollectionQRScannerScreen = createLazyScreen(
  async () => (await import('./CollectionQRScannerScreen')).CollectionQRScannerScreen,
);
const ReportedIssuesScreen = createLazyScreen(
  async () => (await import('../vehicleIssues/ReportedIssuesScreen')).ReportedIssuesScreen,
);
const ReportedIssuesInspectionScreen = createLazyScreen(
  async () => (await import('../vehicleIssues/ReportedIssuesInspectionScreen')).ReportedIssuesInspectionScreen,
);

const RebalanceDeployQrScannerScreen = createLazyScreen(
  async () => (await import('./RebalanceDeployQrScannerScreen')).RebalanceDeployQrScannerScreen,
);
const NavigationMapScreen = createLazyScreen(
  async () => (await import('../tasksNavigation/NavigationMapScreen')).NavigationMapScreen,
);
const LicensePlateQrScannerScreen = createLazyScreen(
  async () => (await import('./LicensePlateQrScannerScreen')).LicensePlateQrScannerScreen,
);
const ReportIssuesAndCollectQRScannerScreen = createLazyScreen(
  async () =>
    (await import('../reportIssues/ReportIssuesAndCollectQRScannerScreen')).ReportIssuesAndCollectQRScannerScreen,
);
const ReportIssuesAndCollectSelectScreen = createLazyScreen(
  async () => (await import('../reportIssues/ReportIssuesAndCollectSelectScreen')).ReportIssuesAndCollectSelectScreen,
);
const ReportIssuesAndCollectConfirmScreen = createLazyScreen(
  async () => (await import('../reportIssues/ReportIssuesAndCollectConfirmScreen')).ReportIssuesAndCollectConfirmScreen,
);
const OnStreetRepairInspectScreen = createLazyScreen(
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
