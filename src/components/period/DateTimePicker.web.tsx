import {format} from 'date-fns/format';
import {useState} from 'react';
import {Modal, StyleSheet, View} from 'react-native';

import {Button, Colors} from '../../uikit';
import {clampDate} from './clampDate';
import type {DateTimePickerProps} from './DateTimePicker.types';

/** Formats a date as local time for the browser's input field. */
const formatInputValue = (date: Date | number) => format(date, "yyyy-MM-dd'T'HH:mm");

function DateTimeDialog({value, minimumDate, maximumDate, onConfirm, onCancel, testID}: DateTimePickerProps) {
  const initialText = formatInputValue(value);
  const [text, setText] = useState(initialText);
  const confirm = () => {
    // Keep the exact time if the worker hasn't changed the text. Parsing the text can be off by an hour when daylight
    // saving time ends, because one hour occurs twice.
    const date = text === initialText ? new Date(value) : new Date(text);
    onConfirm(clampDate(date, minimumDate, maximumDate));
  };
  return (
    <Modal transparent onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View style={styles.card} testID={testID}>
          <input
            type="datetime-local"
            value={text}
            min={minimumDate && formatInputValue(minimumDate)}
            max={maximumDate && formatInputValue(maximumDate)}
            onChange={({target}) => setText(target.value)}
            style={inputStyle}
          />
          <Button intlId={$tk.actions.ok} disabled={text === ''} onPress={confirm} />
          <Button type="Secondary" intlId={$tk.actions.cancel} onPress={onCancel} />
        </View>
      </View>
    </Modal>
  );
}

export const DateTimePicker = (props: DateTimePickerProps) => props.isVisible && <DateTimeDialog {...props} />;

const inputStyle = {
  font: '18px sans-serif',
  padding: 12,
  borderRadius: 8,
  border: `1px solid ${Colors.border.separator}`,
  color: Colors.content.primary,
  backgroundColor: Colors.layer.floor1,
};

const styles = StyleSheet.create({
  backdrop: {flex: 1, padding: 24, justifyContent: 'center', backgroundColor: Colors.transparent800},
  card: {gap: 16, padding: 24, borderRadius: 24, backgroundColor: Colors.layer.floor1},
});
