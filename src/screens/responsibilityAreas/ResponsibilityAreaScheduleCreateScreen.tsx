import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {clearCreateScheduleStateAction, createScheduleAsyncAction} from '../../rdx/responsibilityAreas/actions';
import {
  selectAreaById,
  selectCreateScheduleError,
  selectDriverById,
  selectIsCreateScheduleInProgress,
  selectIsCreateScheduleSuccessful,
} from '../../rdx/responsibilityAreas/selectors';
import type {RootState} from '../../rdx/rootState';
import {ScheduleEditor} from './ScheduleEditor';
import {useDriverName} from './useDriverName';

const intlIds = $tk.views.ResponsibilityAreaScheduleCreateScreen;

/** Lets the worker choose the period in which the selected driver is responsible for an area. */
export function ResponsibilityAreaScheduleCreateScreen() {
  const dispatch = useDispatch();
  const {areaId, driverId} = useRoute<RouteProp<AppParamList, 'ResponsibilityAreaScheduleCreateScreen'>>().params;
  const driver = useSelector((state: RootState) => selectDriverById(state, driverId));
  const driverName = useDriverName(driver ?? {charger_id: driverId});
  const area = useSelector((state: RootState) => selectAreaById(state, areaId));
  const isCreating = useSelector(selectIsCreateScheduleInProgress);
  const isCreated = useSelector(selectIsCreateScheduleSuccessful);
  const error = useSelector(selectCreateScheduleError);
  const [openedAt] = useState(() => Date.now());
  return (
    <ScheduleEditor
      intlIds={intlIds}
      notFoundIntlId={intlIds.noDriverOrArea}
      area={area}
      driverName={driverName}
      initialValues={driver && {start_timestamp: openedAt, end_timestamp: openedAt}}
      isInProgress={isCreating}
      isSuccessful={isCreated}
      error={error}
      onSubmit={schedule_rule_dto =>
        dispatch(createScheduleAsyncAction.request({area_id: areaId, charger_id: driverId, schedule_rule_dto}))
      }
      onClear={() => dispatch(clearCreateScheduleStateAction())}
    />
  );
}
