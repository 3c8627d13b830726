import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface PagedScrollViewProps {
  pageWidth: number;
  /** The page to show on the first render and after the width has changed. */
  page: number;
  onScrollEnd: (offset: number) => void;
  style?: StyleProp<ViewStyle>;
  /** One element per page. */
  children: ReactNode;
}
