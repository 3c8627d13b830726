import {useNavigation} from '@react-navigation/native';
import {useStore} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {RootState} from '../../rdx/rootState';
import {vehicleStateAsyncActions} from '../../rdx/service/vehicleAndReports/actions';
import {getIsVehicleStateRequestInProgress, selectUpToDateVehicle} from '../../rdx/service/vehicleAndReports/selectors';
import {makeVehicleHandleForId} from '../../rdx/vehicle/vehicleHandles';
import {Icon, Text} from '../../uikit';
import {BaseRowComponent} from '../rows/BaseRowComponent';

interface ReportedIssuesRowProps {
  vehicleDetails: Pick<VehicleDetailsRecord, 'vehicle_id' | 'uuid'>;
}

export function ReportedIssuesRow({vehicleDetails: {vehicle_id: id, uuid = null}}: ReportedIssuesRowProps) {
  const navigation = useNavigation();
  const {getState, dispatch} = useStore<RootState>();
  const open = () => {
    const reported = selectUpToDateVehicle(getState());
    // The vehicle card has already requested the record of this vehicle. Request it again if that request failed, or if
    // the record of another vehicle has replaced it.
    if (reported ? reported.uuid !== uuid : !getIsVehicleStateRequestInProgress(getState())) {
      dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForId(id)}));
    }
    navigation.navigate('ReportedIssuesScreen');
  };
  return (
    <BaseRowComponent
      isRow
      noBorder
      iconName="bubble"
      rightPart={<Icon name="chevron-right" size={24} />}
      onPress={open}
    >
      <Text type="BodyMRegular" intlId={$tk.views.VehicleCard.showReportedIssues} />
    </BaseRowComponent>
  );
}
