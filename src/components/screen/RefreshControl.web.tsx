import {type ReactNode, useEffect, useRef} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, ElevationStyles, Spinner} from '../../uikit';
import {useLatestRef} from '../../utils/hooks/useLatestRef';

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  /** `style` and `children` are set by the scroll view that this component wraps. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const MIN_PULL_DISTANCE = 80;

/** Implements pull-to-refresh for browsers, because React Native Web's own component does nothing. */
export function RefreshControl({refreshing, onRefresh, style, children}: RefreshControlProps) {
  const view = useRef<View>(null);
  const latest = useLatestRef({refreshing, onRefresh});

  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    let start: Touch | undefined;
    let distance = 0;
    const handleStart = ({touches}: TouchEvent) => {
      const isAtTop = (node.firstElementChild?.scrollTop ?? 0) <= 0;
      start = isAtTop && touches.length === 1 ? touches[0] : undefined;
      distance = 0;
    };
    const handleMove = (event: TouchEvent) => {
      const touch = event.touches[0];
      if (!start || !touch) return;
      distance = touch.clientY - start.clientY;
      // Keep the browser from handling the drag itself. Otherwise, it would never send `touchend`.
      if (event.cancelable && distance > Math.abs(touch.clientX - start.clientX)) event.preventDefault();
    };
    const handleEnd = () => {
      if (start && distance > MIN_PULL_DISTANCE && !latest.current.refreshing) latest.current.onRefresh?.();
      start = undefined;
    };
    node.addEventListener('touchstart', handleStart, {passive: true});
    node.addEventListener('touchmove', handleMove, {passive: false});
    node.addEventListener('touchend', handleEnd);
    return () => {
      node.removeEventListener('touchstart', handleStart);
      node.removeEventListener('touchmove', handleMove);
      node.removeEventListener('touchend', handleEnd);
    };
  }, [latest]);

  return (
    <View ref={view} style={[style, styles.frame]}>
      {children}
      {refreshing && (
        <View style={styles.indicator} role="progressbar">
          <Spinner size={24} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden'},
  indicator: {
    ...ElevationStyles.medium,
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: Colors.layer.floor2,
    pointerEvents: 'none',
  },
});
