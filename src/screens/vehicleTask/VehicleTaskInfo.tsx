import {useIntl} from 'react-intl';
import {useSelector} from 'react-redux';

import {DetailsRow} from '../../components/vehicle/DetailsRow';
import type {VehicleTaskType} from '../../gen/didodoVazaz/enums/VehicleTaskType';
import type {RootState} from '../../rdx/rootState';
import {selectVehicleDetailsByIdentifier, selectVehicleDetailsTask} from '../../rdx/vehicle/details/selectors';
import {Text} from '../../uikit';
import {formatDateIfValid} from '../../utils/formatDateTime';
import {formatRelativeTime} from '../../utils/formatRelativeTime';

const intlIds = $tk.views.VehicleTaskDescriptionScreen;
/** Message IDs for the reasons why a task was created, keyed by the server's criterion. Some have no translation. */
const reasons: Partial<Record<string, string>> = intlIds.reasons;

interface VehicleTaskInfoProps {
  vehicleId: number;
  taskType: VehicleTaskType;
}

export function VehicleTaskInfo({vehicleId, taskType}: VehicleTaskInfoProps) {
  const intl = useIntl();
  const details = useSelector((state: RootState) => selectVehicleDetailsByIdentifier(state, vehicleId));
  const task = useSelector((state: RootState) => selectVehicleDetailsTask(state, vehicleId, taskType));
  if (!details || !task) return null;
  const {last_finished_order_time: lastRide} = details;
  const [reason] = task.open_criteria_reasons ?? [];
  return (
    <>
      <Text type="HeadingXS" intlId={intlIds.taskInfo} />
      <DetailsRow
        intlIdLeft={intlIds.opened}
        textRight={formatDateIfValid(task.created * 1000, 'HH:mm, dd MMM yyyy')}
      />
      {reason && <DetailsRow intlIdLeft={intlIds.reason} intlIdRight={reasons[reason.criteria]} />}
      {lastRide && <DetailsRow intlIdLeft={intlIds.lastRide} textRight={formatRelativeTime(intl, lastRide * 1000)} />}
    </>
  );
}
