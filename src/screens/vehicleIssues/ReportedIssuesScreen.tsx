import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {Section} from '../../components/screen/Section';
import {VehicleRecordErrorDialog} from '../../components/vehicleActions/VehicleRecordErrorDialog';
import {VehicleIssueReports} from '../../components/vehicleIssues/VehicleIssueReports';
import {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import {selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import {vehicleStateAsyncActions} from '../../rdx/service/vehicleAndReports/actions';
import {
  getIsVehicleStateRequestInProgress,
  selectUpToDateVehicle,
  selectVehicleIssueReports,
  selectVehicleReportsSorted,
} from '../../rdx/service/vehicleAndReports/selectors';
import {selectSelectedVehicleDetails} from '../../rdx/vehicle/selectors';
import {makeVehicleHandleForId} from '../../rdx/vehicle/vehicleHandles';
import {Button} from '../../uikit';

export function ReportedIssuesScreen() {
  const navigation = useNavigation<StackNavigationProp<AppParamList>>();
  const dispatch = useDispatch();
  const {vehicle_issues_to_inspect, vehicle_issues_to_resolve, vehicle_resolved_issues} =
    useSelector(selectVehicleIssueReports);
  const previousReports = useSelector(selectVehicleReportsSorted);
  const isLoading = useSelector(getIsVehicleStateRequestInProgress);
  const hasRecord = Boolean(useSelector(selectUpToDateVehicle));
  const vehicle = useSelector(selectSelectedVehicleDetails);
  const isCollected = vehicle?.state === VehicleState.COLLECTED;
  // Scanning collects the vehicle, so there is no need to scan one that is already collected.
  const shouldScan = useSelector(selectShouldScanBeforeCollect) && !isCollected;
  const loadRecord = () => {
    if (vehicle)
      dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForId(vehicle.vehicle_id)}));
  };
  return (
    <AppScreen headingIntlId={$tk.screenTitles.reportedIssues} navigation={navigation}>
      {/* The loading overlay covers only this view, so the back button stays usable. */}
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.body}>
          <Section isFirst isLast>
            {hasRecord ? (
              <VehicleIssueReports
                showHeader={false}
                issueInitialReports={vehicle_issues_to_inspect}
                issueReportsToResolve={vehicle_issues_to_resolve}
                resolvedIssueReports={vehicle_resolved_issues}
                previousIssueReports={previousReports}
              />
            ) : (
              !isLoading && <Button intlId={$tk.actions.tryAgain} onPress={loadRecord} />
            )}
          </Section>
        </ScrollView>
        <Footer>
          {shouldScan ? (
            <Button
              intlId={$tk.views.CollectionMapScreen.scan}
              iconName="qr-code"
              // Replace this screen, so that the worker returns to the map after scanning. The map shows whether the
              // vehicle was collected.
              onPress={() => navigation.replace('CollectionQrScannerScreen', {shouldCollect: true})}
            />
          ) : (
            <Button
              type="Secondary"
              intlId={$tk.views.ReportIssues.addIssue}
              disabled={!hasRecord}
              onPress={() => navigation.navigate('ReportedIssuesInspectionScreen')}
            />
          )}
        </Footer>
        {isLoading && !hasRecord && <LoadingOverlay />}
      </View>
      <VehicleRecordErrorDialog />
    </AppScreen>
  );
}

const styles = StyleSheet.create({page: {flex: 1}, body: {flexGrow: 1}});
