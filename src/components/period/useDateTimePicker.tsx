import {useToggleBoolean} from '../../utils/hooks/useToggleBoolean';
import {DateTimePicker} from './DateTimePicker';

interface DateTimePickerOptions {
  value: number;
  bounds: {minimumDate?: Date; maximumDate?: Date};
  onConfirm: (moment: number) => void;
}

/** Returns a date and time picker to render, and a function that opens it. */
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
