import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {VehicleIssueTypeId} from '../../../gen/didodoVazaz/enums/VehicleIssueTypeId';
import type {VehicleIssueType} from '../../../gen/didodoVazaz/records/VehicleIssueCategory';
import type {InspectedIssue} from '../../../gen/didodoVazaz/records/VehicleIssueReportViews';
import {
  clearResolveVehicleIssueReportStateAction,
  resolveVehicleIssueReportAsyncAction,
} from '../../../rdx/service/transitions/actions';
import {selectResolveVehicleIssueReportState} from '../../../rdx/service/transitions/selectors';
import {selectVehicleIssueTypesMap} from '../../../rdx/service/vehicleIssueCategories/selectors';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {ResolveVehicleIssueDialog} from './ResolveVehicleIssueDialog';
import {useIssueRequestLifecycle} from './useIssueRequestLifecycle';

interface PendingIssueTypeChoice {
  vehicleUuid: string;
  issue: InspectedIssue;
  issueTypes: VehicleIssueType[];
}

interface ResolveReportOptions {
  vehicleUuid?: string | null;
  catalogue: {isLoaded: boolean; isLoading: boolean; refresh: () => void};
}

/** Returns an action that marks an issue as resolved. If there are issue types to choose from, asks for one first. */
export function useResolveReport({vehicleUuid, catalogue}: ResolveReportOptions) {
  const dispatch = useDispatch();
  const requestState = useSelector(selectResolveVehicleIssueReportState);
  const isInProgress = useIssueRequestLifecycle({requestState, clear: clearResolveVehicleIssueReportStateAction});
  const issueTypesMap = useSelector(selectVehicleIssueTypesMap);
  const [choice, setChoice] = useState<PendingIssueTypeChoice>();
  /** Issue to resolve once the list of issue types has loaded. */
  const [pendingIssue, setPendingIssue] = useState<InspectedIssue>();

  const resolve = (uuid: string, issue: InspectedIssue, typeId?: VehicleIssueTypeId) => {
    const {vehicle_issue_category_id, vehicle_issue_subcategory_id} = issue;
    dispatch(
      resolveVehicleIssueReportAsyncAction.request({
        vehicle_uuid: uuid,
        vehicle_issue: {
          vehicle_issue_category_id,
          vehicle_issue_subcategory_id,
          ...(typeId !== undefined && {vehicle_issue_type_id: typeId}),
        },
      }),
    );
  };
  const action = (issue: InspectedIssue) => {
    if (isInProgress || !vehicleUuid) return;
    if (!catalogue.isLoaded) {
      catalogue.refresh();
      setPendingIssue(issue);
      return;
    }
    const issueTypes = issueTypesMap[issue.vehicle_issue_category_id]?.[issue.vehicle_issue_subcategory_id] ?? [];
    if (issueTypes.length) setChoice({vehicleUuid, issue, issueTypes});
    else resolve(vehicleUuid, issue);
  };
  const latestAction = useLatestRef(action);
  useEffect(() => {
    if (!pendingIssue || catalogue.isLoading) return;
    setPendingIssue(undefined);
    if (catalogue.isLoaded) latestAction.current(pendingIssue);
  }, [pendingIssue, catalogue.isLoading, catalogue.isLoaded, latestAction]);
  const dialog = choice && (
    <ResolveVehicleIssueDialog
      isVisible
      issueName={choice.issue.vehicle_issue_subcategory_name}
      options={choice.issueTypes.map(({id, name}) => ({label: name, value: id}))}
      onClosePress={() => setChoice(undefined)}
      onConfirmPress={typeId => {
        resolve(choice.vehicleUuid, choice.issue, typeId);
        setChoice(undefined);
      }}
    />
  );
  return {action, dialog};
}
