import type {AnimationObject} from 'lottie-react-native';
import type {Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface VectorAnimationRef {
  play(): void;
  pause(): void;
  resume(): void;
  reset(): void;
}

export interface VectorAnimationViewProps {
  ref?: Ref<VectorAnimationRef>;
  source: AnimationObject;
  autoPlay?: boolean;
  loop?: boolean;
  resizeMode?: 'cover' | 'contain' | 'center';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
