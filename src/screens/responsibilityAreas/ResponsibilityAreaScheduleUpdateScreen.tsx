import {type RouteProp, useRoute} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import type {SchedulePeriod} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {clearUpdateScheduleStateAction, updateScheduleAsyncAction} from '../../rdx/responsibilityAreas/actions';
import {
  selectAreaById,
  selectAreaScheduleById,
  selectIsUpdateScheduleInProgress,
  selectIsUpdateScheduleSuccessful,
  selectUpdateScheduleError,
} from '../../rdx/responsibilityAreas/selectors';
import type {RootState} from '../../rdx/rootState';
import {ScheduleEditor} from './ScheduleEditor';
import {useDriverName} from './useDriverName';

const intlIds = $tk.views.ResponsibilityAreaScheduleUpdateScreen;

const toScheduleFormValues = ({start_datetime: start, end_datetime: end}: SchedulePeriod) => ({
  start_timestamp: (start ?? 0) * 1000,
  ...(end && {end_timestamp: end * 1000}),
});

/** Lets the worker change the period in which a driver is responsible for an area. */
export function ResponsibilityAreaScheduleUpdateScreen() {
  const dispatch = useDispatch();
  const {areaId, scheduleId} = useRoute<RouteProp<AppParamList, 'ResponsibilityAreaScheduleUpdateScreen'>>().params;
  const schedule = useSelector((state: RootState) => selectAreaScheduleById(state, areaId, scheduleId));
  const driverName = useDriverName(schedule ?? {charger_id: 0});
  const area = useSelector((state: RootState) => selectAreaById(state, areaId));
  const isUpdating = useSelector(selectIsUpdateScheduleInProgress);
  const isUpdated = useSelector(selectIsUpdateScheduleSuccessful);
  const error = useSelector(selectUpdateScheduleError);
  return (
    <ScheduleEditor
      intlIds={intlIds}
      notFoundIntlId={intlIds.noScheduleOrArea}
      area={area}
      driverName={driverName}
      initialValues={schedule && toScheduleFormValues(schedule.schedule_rule_dto)}
      isInProgress={isUpdating}
      isSuccessful={isUpdated}
      error={error}
      onSubmit={schedule_rule_dto =>
        dispatch(updateScheduleAsyncAction.request({schedule_id: scheduleId, schedule_rule_dto}))
      }
      onClear={() => dispatch(clearUpdateScheduleStateAction())}
    />
  );
}
