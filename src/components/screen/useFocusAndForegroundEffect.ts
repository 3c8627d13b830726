import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../../rdx/appState/selectors';

interface FocusAndForegroundEffectOptions {
  onFocus: () => void;
  onBlur?: () => void;
}

/** Runs `onFocus` at each focus, and at each return of the app to the foreground while the screen has the focus. */
export function useFocusAndForegroundEffect({onFocus, onBlur}: FocusAndForegroundEffectOptions): void {
  const isActive = useSelector(isCurrentAppStateActive);
  useFocusEffect(
    useCallback(() => {
      if (isActive) onFocus();
    }, [isActive, onFocus]),
  );
  useFocusEffect(useCallback(() => () => onBlur?.(), [onBlur]));
}
