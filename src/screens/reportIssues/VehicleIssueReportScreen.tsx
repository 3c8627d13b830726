import {useNavigation} from '@react-navigation/native';
import {useCallback, useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../components/screen/AppScreen';
import {Footer} from '../../components/screen/Footer';
import {isSameIssue, toggleIssue, toIssueSelection} from '../../components/vehicleIssues/selectedIssues';
import {VehicleIssueSelect} from '../../components/vehicleIssues/VehicleIssueSelect';
import type {IssueReportContext} from '../../gen/didodoVazaz/enums/IssueReportContext';
import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import type {VehicleIssueToReport} from '../../gen/didodoVazaz/records/VehicleIssueToReport';
import {
  loadVehicleIssuesToReportAsyncAction,
  resetLoadVehicleIssuesToReportStateAction,
} from '../../rdx/reportIssues/actions';
import {
  selectIsVehicleIssuesToReportLoading,
  selectVehicleIssuesToReportList,
  selectVehicleIssuesToReportLoadError,
} from '../../rdx/reportIssues/selectors';
import {Button} from '../../uikit';

const noIssues: VehicleIssueToReport[] = [];

interface VehicleIssueReportScreenProps {
  vehicleUuid: string;
  reportContext: IssueReportContext;
  onSubmit: (issues: VehicleIssueSelection[]) => void;
}

/**
 * Lets the worker select issues to report. The selection is kept if the worker comes back from the next screen, but
 * lost when this screen closes.
 */
export function VehicleIssueReportScreen({vehicleUuid, reportContext, onSubmit}: VehicleIssueReportScreenProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const issues = useSelector(selectVehicleIssuesToReportList) ?? noIssues;
  const isLoading = useSelector(selectIsVehicleIssuesToReportLoading);
  const error = useSelector(selectVehicleIssuesToReportLoadError);
  const [selectedIssues, setSelectedIssues] = useState<VehicleIssueToReport[]>([]);

  const load = useCallback(
    () =>
      void dispatch(
        loadVehicleIssuesToReportAsyncAction.request({vehicle_uuid: vehicleUuid, report_context: reportContext}),
      ),
    [dispatch, vehicleUuid, reportContext],
  );
  useEffect(load, [load]);

  // Only submit selected issues that are still in the list, because a reload can remove some.
  const submittableIssues = selectedIssues.filter(selectedIssue =>
    issues.some(issue => isSameIssue(issue, selectedIssue)),
  );
  return (
    <AppScreen
      headingIntlId={$tk.views.ReportIssues.title}
      actionButtonIcon="arrow-left"
      onActionButtonPress={() => navigation.goBack()}
    >
      <VehicleIssueSelect
        issues={issues}
        selected={selectedIssues}
        onIssuePress={issue => setSelectedIssues(toggleIssue(selectedIssues, issue))}
        refreshing={isLoading}
        onRefresh={load}
      />
      <Footer>
        <Button
          disabled={submittableIssues.length === 0}
          intlId={submittableIssues.length > 0 ? $tk.actions.submitNumber : $tk.actions.submit}
          intlValues={{number: submittableIssues.length}}
          onPress={() => onSubmit(submittableIssues.map(toIssueSelection))}
        />
      </Footer>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(resetLoadVehicleIssuesToReportStateAction())} />
    </AppScreen>
  );
}
