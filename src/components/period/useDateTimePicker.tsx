import {useToggleBoolean} from '../../utils/hooks/useToggleBoolean';
import {DateTimePicker} from './DateTimePicker';

interface DateTimePickerOptions {
  value: number;
  bounds: {minimumDate?: Date; maximumDate?: Date};
  onConfirm: (moment: number) => void;
}

/** A picker to be drawn with the caller, and what opens it. */
export function useDateTimePicker({value, bounds, onConfirm}: DateTimePickerOptions) {
  const {isTrue: isVisible, setTrue: open, setFalse: close} = useToggleBoolean(false);
  const picker = (
    <DateTimePicker
      {...bounds}
      value={value}
      isVisible={isVisible}
      onConfirm={date => {
        close();
        onConfirm(date.getTime());
      }}
      onCancel={close}
      testID={$tid.components.StatisticsDatePicker.picker}
    />
  );
  return {picker, open};
}
