import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

export interface PagedScrollViewProps {
  pageWidth: number;
  /** The page in view at first, and again when the width changes. */
  page: number;
  onScrollEnd: (offset: number) => void;
  style?: StyleProp<ViewStyle>;
  /** One element for each page. */
  children: ReactNode;
}
