import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {useEffect} from 'react';

import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {clampDate} from './clampDate';
import type {DateTimePickerProps} from './DateTimePicker.types';

/** On Android, this opens a dialog for the date and then another one for the time. */
export function DateTimePicker({isVisible, ...rest}: DateTimePickerProps) {
  const latest = useLatestRef(rest);
  useEffect(() => {
    if (!isVisible) return;
    let isOpen = true;
    const openDialog = (mode: 'date' | 'time', value: Date, onPicked: (date: Date) => void) => {
      const {minimumDate, maximumDate, testID} = latest.current;
      DateTimePickerAndroid.open({
        mode,
        value,
        display: 'spinner',
        is24Hour: true,
        minimumDate,
        maximumDate,
        testID,
        onValueChange: (_event, date) => isOpen && onPicked(date),
        onDismiss: () => isOpen && latest.current.onCancel(),
        onError: () => isOpen && latest.current.onCancel(),
      });
    };
    openDialog('date', new Date(latest.current.value), day =>
      openDialog('time', day, moment => {
        // The time dialog doesn't support a minimum or maximum, so the worker may have chosen a time out of range.
        const {minimumDate, maximumDate, onConfirm} = latest.current;
        onConfirm(clampDate(moment, minimumDate, maximumDate));
      }),
    );
    return () => {
      isOpen = false;
      void DateTimePickerAndroid.dismiss('date');
      void DateTimePickerAndroid.dismiss('time');
    };
  }, [isVisible, latest]);
  return null;
}
