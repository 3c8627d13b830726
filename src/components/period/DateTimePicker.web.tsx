import {format} from 'date-fns/format';
import {useState} from 'react';
import {Modal, StyleSheet, View} from 'react-native';

import {Button, Colors} from '../../uikit';
import type {DateTimePickerProps} from './DateTimePicker.types';
import {limitDate} from './limitDate';

/** Local time, as the browser's field reads and writes it. */
const toFieldText = (date: Date | number) => format(date, "yyyy-MM-dd'T'HH:mm");

function DateTimeDialog({value, minimumDate, maximumDate, onConfirm, onCancel, testID}: DateTimePickerProps) {
  const initialText = toFieldText(value);
  const [text, setText] = useState(initialText);
  const confirm = () => {
    // An hour that comes twice in autumn must not change by opening and closing the dialog.
    const date = text === initialText ? new Date(value) : new Date(text);
    onConfirm(limitDate(date, minimumDate, maximumDate));
  };
  return (
    <Modal transparent onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View style={styles.card} testID={testID}>
          <input
            type="datetime-local"
            value={text}
            min={minimumDate && toFieldText(minimumDate)}
            max={maximumDate && toFieldText(maximumDate)}
            onChange={({target}) => setText(target.value)}
            style={fieldStyle}
          />
          <Button intlId={$tk.actions.ok} disabled={text === ''} onPress={confirm} />
          <Button type="Secondary" intlId={$tk.actions.cancel} onPress={onCancel} />
        </View>
      </View>
    </Modal>
  );
}

export const DateTimePicker = (props: DateTimePickerProps) => props.isVisible && <DateTimeDialog {...props} />;

const fieldStyle = {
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
