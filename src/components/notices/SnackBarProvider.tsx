import {type ReactNode, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SnackBar, type SnackBarProps} from '../../uikit';
import {useDebouncedCallback} from '../../utils/hooks/useDebouncedCallback';
import {SnackBarContext} from './SnackBarContext';

const SNACK_BAR_DURATION_MS = 3000;

export interface SnackBarProviderProps {
  children?: ReactNode;
  bottomOffset?: number;
}

/** Shows one snack bar at a time on top of its children. Components inside can open one with `useSnackBarContext`. */
export function SnackBarProvider({children, bottomOffset = 48}: SnackBarProviderProps) {
  const [shownSnackBar, setShownSnackBar] = useState<SnackBarProps | null>(null);
  const hideLater = useDebouncedCallback(() => setShownSnackBar(null), SNACK_BAR_DURATION_MS);
  const insets = useSafeAreaInsets();
  const controls = useMemo(() => {
    const showSnackBar = (properties: SnackBarProps) => {
      setShownSnackBar(properties);
      hideLater();
    };
    return {showSnackBar, hideSnackBar: () => setShownSnackBar(null)};
  }, [hideLater]);
  return (
    <SnackBarContext value={controls}>
      <View style={styles.root}>
        {children}
        {shownSnackBar && (
          <View style={[styles.place, {bottom: insets.bottom + bottomOffset}]}>
            <SnackBar {...shownSnackBar} visible style={[shownSnackBar.style, styles.snackBar]} />
          </View>
        )}
      </View>
    </SnackBarContext>
  );
}

const styles = StyleSheet.create({
  // Lets touches through to whatever is behind the provider, such as a map, unless one of its children handles them.
  root: {flex: 1, pointerEvents: 'box-none'},
  // On Android, the elevation keeps the snack bar above buttons with a shadow.
  place: {position: 'absolute', left: 0, right: 0, zIndex: 100, elevation: 100},
  snackBar: {left: 16, right: 16, bottom: 0},
});
