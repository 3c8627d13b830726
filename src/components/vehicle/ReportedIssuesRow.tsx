import {useNavigation} from '@react-navigation/native';
import {useStore} from 'react-redux';

import type {VehicleDetailsRecord} from '../../gen/didodoVazaz/records/VehicleDetailsRecord';
import type {RootState} from '../../rdx/rootState';
import {vehicleStateAsyncActions} from '../../rdx/service/vehicleAndReports/actions';
import {getIsVehicleStateRequestInProgress, selectReportedVehicle} from '../../rdx/service/vehicleAndReports/selectors';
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
    const record = selectReportedVehicle(getState());
    // The vehicle card requests the record when it opens. Reload it, because the worker or a colleague may have changed
    // the issues since.
    if (record || !getIsVehicleStateRequestInProgress(getState())) {
      const inBackground = record?.uuid === uuid;
      dispatch(vehicleStateAsyncActions.request({vehicle_handle: makeVehicleHandleForId(id), inBackground}));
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
