import {useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import {type CheckboxOption, CheckboxSelect} from '../../../components/rows/CheckboxSelect';
import {Footer} from '../../../components/screen/Footer';
import {Section} from '../../../components/screen/Section';
import {Button, Colors, PlainTextInput} from '../../../uikit';

interface BatteryOptionsFormProps<Value extends string> {
  options: CheckboxOption<Value>[];
  submitIntlId: string;
  isSubmitted: boolean;
  onSubmit: (selected: Value[], comment: string) => void;
}

/** Form with a list of options and an optional comment. The worker must select at least one option. */
export function BatteryOptionsForm<Value extends string>({
  options,
  submitIntlId,
  isSubmitted,
  onSubmit,
}: BatteryOptionsFormProps<Value>) {
  const [selected, setSelected] = useState<Value[]>([]);
  const [comment, setComment] = useState('');
  const submit = () => {
    Keyboard.dismiss();
    if (!isSubmitted) onSubmit(selected, comment);
  };
  return (
    <View style={styles.form}>
      <Section isFirst containerStyle={styles.optionsPage} style={styles.options}>
        <CheckboxSelect
          options={options}
          selected={selected}
          onChange={setSelected}
          disabled={isSubmitted}
          scrollEnabled
        />
      </Section>
      <Section style={styles.comment}>
        <PlainTextInput
          multiline
          maxNumberOfLines={5}
          value={comment}
          onChangeText={setComment}
          placeholderIntlId={$tk.global.commentPlaceholder}
          editable={!isSubmitted}
        />
      </Section>
      <Footer>
        <Button intlId={submitIntlId} disabled={!selected.length} pending={isSubmitted} onPress={submit} />
      </Footer>
    </View>
  );
}

const styles = StyleSheet.create({
  form: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  optionsPage: {flex: 1},
  options: {flex: 1, paddingVertical: 0},
  comment: {minHeight: 140, borderBottomLeftRadius: 0, borderBottomRightRadius: 0, marginBottom: 0},
});
