import {getBackendValueMessageId} from '../../i18n/getBackendValueMessageId';
import {Text, type TextProps} from '../../uikit';

interface TaskTypeLabelProps extends Pick<TextProps, 'type' | 'testID'> {
  taskType: string;
}

export const TaskTypeLabel = ({taskType, ...props}: TaskTypeLabelProps) => (
  <Text {...props} intlId={getBackendValueMessageId($tk.global.vehicleTaskType, taskType)} />
);
