import {useCallback, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';

interface LayoutSize {
  width?: number;
  height?: number;
}

/** The size a view was last laid out in, and the handler to give to that view. */
export function useLayoutSize(): [LayoutSize, (event: LayoutChangeEvent) => void] {
  const [size, setSize] = useState<LayoutSize>({});
  const onLayout = useCallback(({nativeEvent: {layout}}: LayoutChangeEvent) => {
    const {width, height} = layout;
    setSize(previous => (previous.width === width && previous.height === height ? previous : {width, height}));
  }, []);
  return [size, onLayout];
}
