import {useEffect, useRef} from 'react';

import type {TextInputRef} from '../../uikit';

const FOCUS_DELAY_MS = 400;

/**
 * Returns a ref for a text field. If `shouldFocus` is true, the field is focused once the screen has finished opening.
 */
export function useFocusWhenIdle(shouldFocus: boolean) {
  const field = useRef<TextInputRef>(null);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const idle = requestIdleCallback(() => {
      if (shouldFocus) timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    });
    return () => {
      cancelIdleCallback(idle);
      clearTimeout(timer);
    };
  }, [shouldFocus]);
  return field;
}
