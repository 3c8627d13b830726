import {getBackendValueMessageId} from '../../i18n/getBackendValueMessageId';
import {Text, type TextProps} from '../../uikit';

interface TaskTypeNameProps extends Pick<TextProps, 'type' | 'testID'> {
  taskType: string;
}

export const TaskTypeName = ({taskType, ...props}: TaskTypeNameProps) => (
  <Text {...props} intlId={getBackendValueMessageId($tk.global.vehicleTaskType, taskType)} />
);
