import {createStackNavigator} from '@react-navigation/stack';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {createLazyScreen} from '../../components/screen/createLazyScreen';
import {DeploySessionMapScreen} from './DeploySessionMapScreen';

const DeploySessionScannerScreen = createLazyScreen(
  async () => (await import('./DeploySessionScannerScreen')).DeploySessionScannerScreen,
);
const DeploySessionPictureScreen = createLazyScreen(
  async () => (await import('./DeploySessionPictureScreen')).DeploySessionPictureScreen,
);
const DeployPhotoScreen = createLazyScreen(async () => (await import('./photos/DeployPhotoScreen')).DeployPhotoScreen);
const DeployPhotoDetailsScreen = createLazyScreen(
  async () => (await import('./photos/DeployPhotoDetailsScreen')).DeployPhotoDetailsScreen,
);
const DeployGalleryPhotosScreen = createLazyScreen(
  async () => (await import('./photos/DeployGalleryPhotosScreen')).DeployGalleryPhotosScreen,
);
const DeploySessionConfirmScreen = createLazyScreen(
  async () => (await import('./DeploySessionConfirmScreen')).DeploySessionConfirmScreen,
);
// Screens that can be opened from a vehicle's card.
const CollectionQRScannerScreen = createLazyScreen(
  async () => (await import('../collection/CollectionQRScannerScreen')).CollectionQRScannerScreen,
);
const ReportedIssuesScreen = createLazyScreen(
  async () => (await import('../vehicleIssues/ReportedIssuesScreen')).ReportedIssuesScreen,
);
const ReportedIssuesInspectionScreen = createLazyScreen(
  async () => (await import('../vehicleIssues/ReportedIssuesInspectionScreen')).ReportedIssuesInspectionScreen,
);

const Stack = createStackNavigator<AppParamList>();

export const DeployNavigator = () => (
  <Stack.Navigator initialRouteName="DeploySessionMapScreen" screenOptions={stackScreenOptions}>
    <Stack.Screen name="DeploySessionMapScreen" component={DeploySessionMapScreen} />
    <Stack.Screen name="DeploySessionScannerScreen" component={DeploySessionScannerScreen} />
    <Stack.Screen name="DeploySessionPictureScreen" component={DeploySessionPictureScreen} />
    <Stack.Screen name="DeployPhotoScreen" component={DeployPhotoScreen} />
    <Stack.Screen name="DeployPhotoDetailsScreen" component={DeployPhotoDetailsScreen} />
    <Stack.Screen name="DeployGalleryPhotosScreen" component={DeployGalleryPhotosScreen} />
    <Stack.Screen name="DeploySessionConfirmScreen" component={DeploySessionConfirmScreen} />
    <Stack.Screen name="CollectionQrScannerScreen" component={CollectionQRScannerScreen} />
    <Stack.Screen name="ReportedIssuesScreen" component={ReportedIssuesScreen} />
    <Stack.Screen name="ReportedIssuesInspectionScreen" component={ReportedIssuesInspectionScreen} />
  </Stack.Navigator>
);
