import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {isSupposedScooterUUID} from '../../rdx/vehicle/parseScooterId';
import {Colors, PlainTextInput} from '../../uikit';
import {toLatinDigits} from '../../utils/toLatinDigits';

interface TextInputScooterIdProps {
  hintIntlId: string;
  isUUIDKeyboard: boolean;
  /** Called as soon as a complete short code has been typed. */
  onScooterIdInserted: (scooterId: string) => void;
  onSubmitEditing?: (text: string) => void;
  testID?: string;
}

function formatShortCode(text: string): string {
  const digits = text.replace(/\D/g, '');
  return digits.length > 3 ? `${digits.slice(0, 3)}-${digits.slice(3, 6)}` : digits;
}

function formatFrameVIN(text: string): string {
  const trimmed = text.trim();
  return /[a-z]/i.test(trimmed) ? trimmed.toUpperCase() : trimmed;
}

export function TextInputScooterId({
  hintIntlId,
  isUUIDKeyboard,
  onScooterIdInserted,
  onSubmitEditing,
  testID,
}: TextInputScooterIdProps) {
  const [text, setText] = useState('');
  const onChangeText = (changed: string) => {
    const typed = toLatinDigits(changed);
    const shown = isUUIDKeyboard ? formatShortCode(typed) : formatFrameVIN(typed);
    setText(shown);
    if (isUUIDKeyboard && isSupposedScooterUUID(shown)) onScooterIdInserted(shown);
  };
  return (
    <PlainTextInput
      autoFocus
      autoCapitalize="characters"
      autoCorrect={false}
      keyboardType={isUUIDKeyboard ? 'number-pad' : 'default'}
      placeholderIntlId={hintIntlId}
      placeholderTextColor={Colors.transparent800}
      style={styles.input}
      value={text}
      onChangeText={onChangeText}
      onSubmitEditing={() => onSubmitEditing?.(text)}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    // Fill the parent view. By default, an input is only as high as its text, and a press beside the text does nothing.
    height: '100%',
    maxHeight: '100%',
    paddingHorizontal: 24,
    textAlignVertical: 'center',
    color: Colors.transparent900,
  },
});
