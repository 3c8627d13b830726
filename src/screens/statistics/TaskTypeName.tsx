import {getValueIntlId} from '../../i18n/getValueIntlId';
import {Text, type TextProps} from '../../uikit';

interface TaskTypeNameProps extends Pick<TextProps, 'type' | 'testID'> {
  taskType: string;
}

export const TaskTypeName = ({taskType, ...props}: TaskTypeNameProps) => (
  <Text {...props} intlId={getValueIntlId($tk.global.vehicleTaskType, taskType)} />
);
