import LottieView from 'lottie-react-native';
import type {ComponentProps} from 'react';

import type {VectorAnimationViewProps} from './VectorAnimationView.types';

export function VectorAnimationView(props: VectorAnimationViewProps) {
  return <LottieView {...(props as ComponentProps<typeof LottieView>)} />;
}
