import {Text, type TextProps} from '../../uikit';
import {toWords} from '../../utils/toWords';

interface TaskTypeNameProps extends Pick<TextProps, 'type' | 'testID'> {
  taskType: string;
}

export const TaskTypeName = ({taskType, ...props}: TaskTypeNameProps) => (
  <Text {...props} intlId={($tk.global.vehicleTaskType as Partial<Record<string, string>>)[taskType]}>
    {toWords(taskType)}
  </Text>
);
