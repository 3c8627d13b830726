import {TextInput, type TextInputProps} from '../../uikit';

interface NumberInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText'> {
  value?: number;
  /** Gets 0 for an emptied field. */
  onChange: (value: number) => void;
}

/** Takes whole numbers; whatever else is typed is left out. */
export function NumberInput({value, onChange, ...rest}: NumberInputProps) {
  const handleChange = (text: string) => {
    const number = Number(text.replace(/[^0-9]/g, ''));
    if (number !== value) onChange(number);
  };
  return <TextInput {...rest} inputMode="numeric" value={value?.toString() ?? ''} onChangeText={handleChange} />;
}
