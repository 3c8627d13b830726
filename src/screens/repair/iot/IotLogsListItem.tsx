import {useSelector} from 'react-redux';

import type {IotLogEntry} from '../../../gen/didodoVazaz/records/IotStatus';
import type {RootState} from '../../../rdx/rootState';
import {selectHasVehicleActiveIotError} from '../../../rdx/service/iotLogs/selectors';
import {ListItem} from '../../../uikit';
import {formatDateTimeWithSeconds} from '../../../utils/formatDateTime';
import {IotErrorTitle} from './IotErrorTitle';

interface IotLogsListItemProps {
  item: IotLogEntry;
  onPress: () => void;
}

export function IotLogsListItem({item: {errorKey, timestamp, information}, onPress}: IotLogsListItemProps) {
  const isActive = useSelector((state: RootState) => selectHasVehicleActiveIotError(state, errorKey));
  return (
    <ListItem
      title={<IotErrorTitle errorKey={errorKey} isActive={isActive} />}
      subtitle={formatDateTimeWithSeconds(timestamp * 1000)}
      right={information ? 'info' : undefined}
      interactive={Boolean(information)}
      onPress={information ? onPress : undefined}
    />
  );
}
