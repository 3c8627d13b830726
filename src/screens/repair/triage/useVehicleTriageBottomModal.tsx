import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {startVehicleTriageAction} from '../../../rdx/service/triage/actions';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {RepairVehicleTriageModal} from './RepairVehicleTriageModal';

/** Lets the worker assign a repair complexity to the vehicle under repair. The screen must render `modal`. */
export function useVehicleTriageBottomModal() {
  const dispatch = useDispatch();
  const uuid = useSelector(selectReportedVehicle)?.uuid;
  const [isVisible, setIsVisible] = useState(false);
  const hide = () => setIsVisible(false);
  const modal = (
    <RepairVehicleTriageModal
      isVisible={isVisible}
      onHide={hide}
      onConfirm={level => {
        if (uuid) dispatch(startVehicleTriageAction.request({vehicle_uuid: uuid, triage_complexity: level}));
        hide();
      }}
    />
  );
  return {isVisible, show: () => setIsVisible(true), hide, modal};
}
