import {type ReactNode, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';

import {CheckboxSelect, type CheckboxSelectProps} from '../../../components/rows/CheckboxSelect';
import {Footer} from '../../../components/screen/Footer';
import {Section} from '../../../components/screen/Section';
import type {BatteryOption} from '../../../gen/didodoVazaz/records/Battery';
import {Button, Colors, PlainTextInput} from '../../../uikit';

type OptionsSelectProps<Value> = Pick<CheckboxSelectProps<Value>, 'selected' | 'onChange' | 'disabled'>;

interface BatteryOptionsFormProps<Value> {
  isSubmitted: boolean;
  renderSelect: (props: OptionsSelectProps<Value>) => ReactNode;
  submitIntlId: string;
  onSubmit: (selected: Value[], comment: string) => void;
}

/** Form with a list of options and an optional comment. The worker must select at least one option. */
export function BatteryOptionsForm<Value>({
  isSubmitted,
  renderSelect,
  submitIntlId,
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
        {renderSelect({selected, onChange: setSelected, disabled: isSubmitted})}
      </Section>
      <Section style={styles.comment}>
        <PlainTextInput
          multiline
          maxNumberOfLines={5}
          value={comment}
          onChangeText={setComment}
          placeholderIntlId={$tk.global.commentPlaceholder}
        />
      </Section>
      <Footer>
        <Button intlId={submitIntlId} disabled={!selected.length} pending={isSubmitted} onPress={submit} />
      </Footer>
    </View>
  );
}

interface BatteryOptionSelectProps extends OptionsSelectProps<string> {
  options: BatteryOption[];
}

export const BatteryOptionSelect = ({options, ...props}: BatteryOptionSelectProps) => (
  <CheckboxSelect {...props} options={options.map(({id, name}) => ({value: id, label: name}))} scrollEnabled />
);

const styles = StyleSheet.create({
  form: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  optionsPage: {flex: 1},
  options: {flex: 1, paddingVertical: 0},
  comment: {minHeight: 140, borderBottomLeftRadius: 0, borderBottomRightRadius: 0, marginBottom: 0},
});
