import {useEffect, useRef} from 'react';

import type {TextInputRef} from '../../uikit';

const FOCUS_DELAY_MS = 400;

/** Puts the cursor into a field when the screen has come to rest. */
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
