import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {useSelector} from 'react-redux';

import {isCurrentAppStateActive} from '../../rdx/appState/selectors';
import {useLatest} from '../../utils/hooks/useLatest';

interface FocusAndForegroundEffect {
  onFocus: () => void;
  onBlur?: () => void;
}

/** Runs `onFocus` at each focus and each return of the app to the foreground, so twice at mount. */
export function useFocusAndForegroundEffect({onFocus, onBlur}: FocusAndForegroundEffect): void {
  useFocusEffect(
    useCallback(() => {
      onFocus();
    }, [onFocus]),
  );
  useFocusEffect(useCallback(() => () => onBlur?.(), [onBlur]));

  const isActive = useSelector(isCurrentAppStateActive);
  const latestOnFocus = useLatest(onFocus);
  useEffect(() => {
    if (isActive) latestOnFocus.current();
  }, [isActive, latestOnFocus]);
}
