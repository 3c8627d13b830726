import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {AppScreen} from '../../../components/screen/AppScreen';
import {Footer} from '../../../components/screen/Footer';
import {Section} from '../../../components/screen/Section';
import {Separator} from '../../../components/screen/Separator';
import {toCollectedV2AsyncAction} from '../../../rdx/service/transitions/actions';
import {
  selectIsToCollectedV2Loading,
  selectIsToCollectedV2Successful,
} from '../../../rdx/service/transitions/selectors';
import {selectReportedVehicle, selectVehicleIssueReports} from '../../../rdx/service/vehicleAndReports/selectors';
import {Button, Colors} from '../../../uikit';
import {UsedSparePartsOverview} from '../spareParts/SparePartsOverview';
import {VehicleIssueResolvedReports} from './VehicleIssueSummaryReports';

/** Shows a summary of the repair before the worker ends it. */
export function EndRepairSummaryScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const {vehicle_resolved_issues} = useSelector(selectVehicleIssueReports);
  const uuid = useSelector(selectReportedVehicle)?.uuid;
  const isEnding = useSelector(selectIsToCollectedV2Loading);
  const isEnded = useSelector(selectIsToCollectedV2Successful);
  useEffect(() => {
    if (isEnded) navigation.navigate('RepairCardScreen', undefined, {pop: true});
  }, [isEnded, navigation]);
  const endRepair = () => {
    // Without a vehicle, no request would be sent, and the screen would stay in its loading state.
    if (uuid && !isEnding && !isEnded) dispatch(toCollectedV2AsyncAction.request());
  };
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.views.PauseRepairSummaryScreen.title}>
      <Separator noPadding />
      <View style={styles.content} testID={$tid.screens.EndRepairSummaryScreen.view}>
        <ScrollView>
          <Section isFirst>
            <VehicleIssueResolvedReports issueReports={vehicle_resolved_issues} />
          </Section>
          <Section>
            <UsedSparePartsOverview />
          </Section>
        </ScrollView>
      </View>
      <Footer>
        <Button
          intlId={$tk.global.continue}
          pending={isEnding}
          onPress={endRepair}
          testID={$tid.screens.EndRepairSummaryScreen.continueButton}
        />
      </Footer>
      {isEnding && <LoadingOverlay />}
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1, backgroundColor: Colors.layer.floor0Grouped}});
