import type {ReactNode} from 'react';

import type {TorchLightProps} from './TorchLight.types';

export const TorchLight: (props: TorchLightProps) => ReactNode = () => null;
