import {useState} from 'react';

import {TextInput, type TextInputProps} from '../../uikit';
import {toLatinDigits} from '../../utils/toLatinDigits';

interface NumberInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText'> {
  value?: number;
  /** Called with 0 when the field is cleared. */
  onChange: (value: number) => void;
}

/** Text field for integers. Ignores all other characters, and any digits after a decimal separator. */
export function NumberInput({value, onChange, ...rest}: NumberInputProps) {
  // Keep the separator visible. Otherwise, the next digits would be appended to the number, and 12,5 would become 125.
  const [separator, setSeparator] = useState('');
  const handleChange = (text: string) => {
    const digitsAndSeparators = toLatinDigits(text).replace(/[^\d.,]/g, '');
    const [, digits, nextSeparator = ''] = /^[.,]*(\d*)([.,]?)/.exec(digitsAndSeparators)!;
    setSeparator(nextSeparator);
    const number = Number(digits);
    if (number !== value) onChange(number);
  };
  const shown = value === undefined ? '' : `${value}${separator}`;
  return <TextInput {...rest} inputMode="numeric" value={shown} onChangeText={handleChange} />;
}
