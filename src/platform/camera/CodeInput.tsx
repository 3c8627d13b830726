import type {ReactNode} from 'react';

import type {CodeInputProps} from './CodeInput.types';

/** Only needed in the browser. On Android, workers scan codes with the camera. */
export const CodeInput: (props: CodeInputProps) => ReactNode = () => null;
