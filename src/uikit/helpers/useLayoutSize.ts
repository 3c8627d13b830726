import {useCallback, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';

interface LayoutSize {
  width?: number;
  height?: number;
}

/** Returns the size of a view and the `onLayout` handler to pass to that view. */
export function useLayoutSize(): [LayoutSize, (event: LayoutChangeEvent) => void] {
  const [size, setSize] = useState<LayoutSize>({});
  const onLayout = useCallback(({nativeEvent: {layout}}: LayoutChangeEvent) => {
    const {width, height} = layout;
    setSize(previous => (previous.width === width && previous.height === height ? previous : {width, height}));
  }, []);
  return [size, onLayout];
}
