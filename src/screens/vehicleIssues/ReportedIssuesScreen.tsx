import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {LoadingOverlay} from '../../components/modals/LoadingOverlay';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {Section} from '../../components/screen/Section';
import {VehicleStateErrorDialog} from '../../components/vehicleActions/VehicleStateErrorDialog';
import {VehicleIssueReports} from '../../components/vehicleIssues/VehicleIssueReports';
import {VehicleState} from '../../gen/didodoVazaz/enums/VehicleState';
import {selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import {
  getIsVehicleStateRequestInProgress,
  selectUpToDateVehicle,
  selectVehicleIssueReports,
  selectVehicleReportsSorted,
} from '../../rdx/service/vehicleAndReports/selectors';
import {selectSelectedVehicleDetails} from '../../rdx/vehicle/selectors';
import {Button} from '../../uikit';

/** What was reported on the vehicle whose card the worker comes from. */
export function ReportedIssuesScreen() {
  const navigation = useNavigation<StackNavigationProp<AppParamList>>();
  const {vehicle_issues_to_inspect, vehicle_issues_to_resolve, vehicle_resolved_issues} =
    useSelector(selectVehicleIssueReports);
  const previousReports = useSelector(selectVehicleReportsSorted);
  const isLoading = useSelector(getIsVehicleStateRequestInProgress);
  const hasRecord = Boolean(useSelector(selectUpToDateVehicle));
  const isCollected = useSelector(selectSelectedVehicleDetails)?.state === VehicleState.COLLECTED;
  // What the scan does is collect the vehicle.
  const shouldScan = useSelector(selectShouldScanBeforeCollect) && !isCollected;
  return (
    <AppScreen headingIntlId={$tk.screenTitles.reportedIssues} navigation={navigation}>
      {/* While the record loads, only the way back can be pressed. */}
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.body}>
          <Section isFirst isLast>
            <VehicleIssueReports
              showHeader={false}
              issueInitialReports={vehicle_issues_to_inspect}
              issueReportsToResolve={vehicle_issues_to_resolve}
              resolvedIssueReports={vehicle_resolved_issues}
              previousIssueReports={previousReports}
            />
          </Section>
        </ScrollView>
        <Footer>
          {shouldScan ? (
            <Button
              intlId={$tk.views.CollectionMapScreen.scan}
              iconName="qr-code"
              // In place of this screen: the map below tells what becomes of the collect.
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
      <VehicleStateErrorDialog />
    </AppScreen>
  );
}

const styles = StyleSheet.create({page: {flex: 1}, body: {flexGrow: 1}});
