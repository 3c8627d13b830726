import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../../rdx/appState/selectors';

interface FocusAndForegroundEffectOptions {
  onFocus: () => void;
  onBlur?: () => void;
}

/**
 * Runs `onFocus` whenever the screen gets focus, and whenever the app returns to the foreground while the screen is
 * focused.
 */
export function useFocusAndForegroundEffect({onFocus, onBlur}: FocusAndForegroundEffectOptions): void {
  const isActive = useSelector(isCurrentAppStateActive);
  useFocusEffect(
    useCallback(() => {
      if (isActive) onFocus();
    }, [isActive, onFocus]),
  );
  useFocusEffect(useCallback(() => onBlur, [onBlur]));
}
