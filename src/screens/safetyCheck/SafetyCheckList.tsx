import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {WithAttributeToggleAfterTimeout} from '../../components/buttons/WithAttributeToggleAfterTimeout';
import {AppBarWithActionButton} from '../../components/screen/AppBarWithActionButton';
import {Footer} from '../../components/screen/Footer';
import {Separator} from '../../components/screen/Separator';
import {toIssueSelection} from '../../components/vehicleIssues/selectedIssues';
import {VehicleIssueSelect} from '../../components/vehicleIssues/VehicleIssueSelect';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {selectIsLoadingInitialChargerConfiguration, selectSafetyCheckTimeoutMs} from '../../rdx/charger/selectors';
import {selectVehicleIssuesToReportList} from '../../rdx/reportIssues/selectors';
import {addReportedIssues, removeReportedIssues} from '../../rdx/safetyCheck/actions';
import {getHasIssues, getSafetyCheckCompleteStatus, selectReportedIssues} from '../../rdx/safetyCheck/selectors';
import {ButtonWithCountdown} from './ButtonWithCountdown';

const SubmitButtonWithCountdown = WithAttributeToggleAfterTimeout(ButtonWithCountdown, {
  propName: 'isEnabled',
  initialValue: false,
});
const intlIds = $tk.views.SafetyCheck;
const noIssues: VehicleIssueToReport[] = [];

interface SafetyCheckListProps {
  onCancel: () => void;
  onSubmit: (hasIssues: boolean) => void;
  safetyCheckButtonTestID?: string;
}

/** Lets the worker select the issues they have found. The submit button is enabled after a minimum inspection time. */
export function SafetyCheckList({onCancel, onSubmit, safetyCheckButtonTestID}: SafetyCheckListProps) {
  const dispatch = useDispatch();
  const issues = useSelector(selectVehicleIssuesToReportList) ?? noIssues;
  const reportedIssues = useSelector(selectReportedIssues);
  const hasIssues = useSelector(getHasIssues);
  const {isSafetyCheckCompleting} = useSelector(getSafetyCheckCompleteStatus);
  const timeout = useSelector(selectSafetyCheckTimeoutMs);
  const isTimeoutAwaited = useSelector(selectIsLoadingInitialChargerConfiguration);
  const isPending = isTimeoutAwaited || isSafetyCheckCompleting;
  return (
    <View style={styles.list}>
      <AppBarWithActionButton
        headingIntlId={intlIds.title}
        actionButtonIcon="arrow-left"
        // Don't allow canceling while the check is being completed, because the server would reject one of the
        // requests.
        onActionButtonPress={isSafetyCheckCompleting ? undefined : onCancel}
      />
      <Separator noPadding />
      <VehicleIssueSelect
        issues={issues}
        selected={reportedIssues}
        disabled={isSafetyCheckCompleting}
        onIssuePress={(issue, isSelected) =>
          dispatch((isSelected ? removeReportedIssues : addReportedIssues)(toIssueSelection(issue)))
        }
      />
      <Footer>
        <SubmitButtonWithCountdown
          timeout={timeout}
          getValue={hasTimePassed => hasTimePassed || isPending}
          intlId={hasIssues ? intlIds.vehicleHasIssuesButton : intlIds.vehicleIsFineButton}
          intlValues={{number: reportedIssues.length}}
          pending={isPending}
          onPress={isTimeoutAwaited ? undefined : () => onSubmit(hasIssues)}
          testID={safetyCheckButtonTestID}
        />
      </Footer>
    </View>
  );
}

const styles = StyleSheet.create({list: {flex: 1}});
