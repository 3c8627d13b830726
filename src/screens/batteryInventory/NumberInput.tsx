import {useState} from 'react';

import {TextInput, type TextInputProps} from '../../uikit';
import {toLatinDigits} from '../../utils/toLatinDigits';

interface NumberInputProps extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText'> {
  value?: number;
  /** Gets 0 for an emptied field. */
  onChange: (value: number) => void;
}

/** Takes whole numbers: a decimal separator ends one, and whatever else is typed is left out. */
export function NumberInput({value, onChange, ...rest}: NumberInputProps) {
  // It stays in sight, or the digits after it would join those before.
  const [separator, setSeparator] = useState('');
  const handleChange = (text: string) => {
    const [, digits, ending = ''] = /^[.,]*(\d*)([.,]?)/.exec(toLatinDigits(text).replace(/[^\d.,]/g, ''))!;
    setSeparator(ending);
    const number = Number(digits);
    if (number !== value) onChange(number);
  };
  const shown = value === undefined ? '' : `${value}${separator}`;
  return <TextInput {...rest} inputMode="numeric" value={shown} onChangeText={handleChange} />;
}
