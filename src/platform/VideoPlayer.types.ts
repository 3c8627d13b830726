import type {Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface VideoPlayerControls {
  seek(seconds: number): void;
  openFullScreen(): void;
}

/** Props for a muted video player without built-in controls. */
export interface VideoPlayerProps {
  uri: string;
  isPaused: boolean;
  fit: 'contain' | 'cover';
  onLoad?: () => void;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoPlayerControls>;
}
