import {getValueTextId} from '../../i18n/getValueTextId';
import {Text, type TextProps} from '../../uikit';

interface TaskTypeNameProps extends Pick<TextProps, 'type' | 'testID'> {
  taskType: string;
}

export const TaskTypeName = ({taskType, ...props}: TaskTypeNameProps) => (
  <Text {...props} intlId={getValueTextId($tk.global.vehicleTaskType, taskType)} />
);
