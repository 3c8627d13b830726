import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {
  clearReportVehicleInspectionState,
  dismissReportVehicleInspectionErrorAction,
  reportVehicleInspectionAsyncAction,
} from '../../rdx/service/reportVehicleInspection/actions';
import {
  selectIsReportVehicleInspectionInProgress,
  selectIsReportVehicleInspectionSucceed,
  selectReportVehicleInspectionError,
} from '../../rdx/service/reportVehicleInspection/selectors';
import {selectReportedVehicle, selectVehicleIssueReports} from '../../rdx/service/vehicleAndReports/selectors';
import {useMount} from '../../utils/hooks/useMount';
import {VehicleInspectionReportScreen} from './VehicleInspectionReportScreen';

/** Lets the worker record which issues the vehicle actually has. */
export function RepairVehicleInspectionReportScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const uuid = useSelector(selectReportedVehicle)?.uuid;
  const reports = useSelector(selectVehicleIssueReports);
  const inProgress = useSelector(selectIsReportVehicleInspectionInProgress);
  const isSuccessful = useSelector(selectIsReportVehicleInspectionSucceed);
  const error = useSelector(selectReportVehicleInspectionError);
  const hasSubmitted = useRef(false);

  useMount(() => void dispatch(clearReportVehicleInspectionState()));
  useEffect(() => {
    if (!isSuccessful || !hasSubmitted.current) return;
    hasSubmitted.current = false;
    navigation.goBack();
  }, [isSuccessful, navigation]);

  if (!uuid) return null;
  return (
    <>
      <VehicleInspectionReportScreen
        vehicleUuid={uuid}
        existingIssues={[
          ...reports.vehicle_issues_to_inspect,
          ...reports.vehicle_issues_to_resolve,
          ...reports.vehicle_resolved_issues,
        ]}
        inProgress={inProgress}
        onSubmit={report => {
          hasSubmitted.current = true;
          dispatch(reportVehicleInspectionAsyncAction.request({vehicle_uuid: uuid, ...report, put_to_service: true}));
        }}
      />
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissReportVehicleInspectionErrorAction())} />
    </>
  );
}
