import type {ReactNode} from 'react';

import type {CodeInputProps} from './CodeInput.types';

/** A phone can be pointed at a code. */
export const CodeInput: (props: CodeInputProps) => ReactNode = () => null;
