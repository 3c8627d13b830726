import {useState} from 'react';
import {StyleSheet, TextInput} from 'react-native';

import type {CodeInputProps} from './CodeInput.types';

/** Lets developers and browser tests type a code instead of scanning it. */
export function CodeInput({onSubmit, testID, top}: CodeInputProps) {
  const [text, setText] = useState('');
  return (
    <TextInput
      style={[styles.field, {top}]}
      placeholder="Text of a code, then Enter"
      placeholderTextColor="#444"
      submitBehavior="submit"
      value={text}
      onChangeText={setText}
      onSubmitEditing={() => {
        setText('');
        onSubmit(text);
      }}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    position: 'absolute',
    alignSelf: 'center',
    width: 220,
    padding: 8,
    borderRadius: 8,
    fontSize: 16,
    textAlign: 'center',
    // Without this, browsers in dark mode show white text on the white background.
    color: 'black',
    backgroundColor: 'white',
  },
});
