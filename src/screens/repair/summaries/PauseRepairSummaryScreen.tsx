import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {AppScreen} from '../../../components/screen/AppScreen';
import {Footer} from '../../../components/screen/Footer';
import {Section} from '../../../components/screen/Section';
import {Separator} from '../../../components/screen/Separator';
import {pauseRepairAction} from '../../../rdx/service/transitions/actions';
import {selectPauseRepairInProgress, selectPauseRepairIsSuccessful} from '../../../rdx/service/transitions/selectors';
import {
  getIsVehicleStateRequestInProgress,
  selectReportedVehicle,
  selectVehicleIssueReports,
} from '../../../rdx/service/vehicleAndReports/selectors';
import {Button, Colors} from '../../../uikit';
import {MissingSparePartsOverview, UsedSparePartsOverview} from '../spareParts/SparePartsOverview';
import {VehicleIssueResolvedReports, VehicleIssueUnresolvedReports} from './VehicleIssueSummaryReports';

const intlIds = $tk.views.PauseRepairSummaryScreen;

/** Shows what has been done and what is left to do. The worker confirms this summary to pause the repair. */
export function PauseRepairSummaryScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const uuid = useSelector(selectReportedVehicle)?.uuid;
  const {vehicle_resolved_issues, vehicle_issues_to_resolve} = useSelector(selectVehicleIssueReports);
  const isRecordLoading = useSelector(getIsVehicleStateRequestInProgress);
  const isPausing = useSelector(selectPauseRepairInProgress);
  const isPaused = useSelector(selectPauseRepairIsSuccessful);
  useEffect(() => {
    if (isPaused) navigation.navigate('RepairCardScreen', undefined, {pop: true});
  }, [isPaused, navigation]);
  const pause = () => {
    if (uuid && !isPausing && !isPaused) dispatch(pauseRepairAction.request({vehicle_uuid: uuid}));
  };
  return (
    <AppScreen navigation={navigation} headingIntlId={intlIds.title}>
      <Separator noPadding />
      <View style={styles.content}>
        {isRecordLoading ? (
          <LoadingOverlay />
        ) : (
          <ScrollView>
            <Section isFirst>
              <VehicleIssueResolvedReports issueReports={vehicle_resolved_issues} />
            </Section>
            <Section>
              <VehicleIssueUnresolvedReports issueReports={vehicle_issues_to_resolve} />
            </Section>
            <Section>
              <UsedSparePartsOverview />
            </Section>
            <Section>
              <MissingSparePartsOverview />
            </Section>
          </ScrollView>
        )}
      </View>
      <Footer>
        <Button type="Secondary" iconName="pause" intlId={intlIds.buttonTitle} pending={isPausing} onPress={pause} />
      </Footer>
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1, backgroundColor: Colors.layer.floor0Grouped}});
