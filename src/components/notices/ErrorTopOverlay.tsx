import {useState} from 'react';

import {type DisplayableError} from '../dialogs/errorTitleAndMessage';
import {useFormattedError} from '../dialogs/useFormattedError';
import {TopOverlayNotification} from './TopOverlayNotification';

interface ErrorTopOverlayProps {
  error?: DisplayableError | null;
  /** Must reset the error. Called after the banner has disappeared. */
  dismiss?: () => void;
}

export function ErrorTopOverlay({error, dismiss}: ErrorTopOverlayProps) {
  const {formatErrorTitle, formatError} = useFormattedError();
  const text = error ? [formatErrorTitle(error), formatError(error)].filter(Boolean).join(': ') : '';
  // Keep the text while the banner slides out, because the error may already have been reset.
  const [shown, setShown] = useState({text, hasError: !!error, count: 0});
  if (shown.hasError !== !!error || (error && shown.text !== text)) {
    // If the error is replaced by another one, show a new banner, because the old one may already be sliding out.
    const isReplaced = shown.hasError && !!error;
    setShown({text: error ? text : shown.text, hasError: !!error, count: shown.count + (isReplaced ? 1 : 0)});
  }
  return (
    <TopOverlayNotification
      key={shown.count}
      variant="error"
      isVisible={!!error}
      titleText={shown.text}
      onTimerExpired={dismiss}
    />
  );
}
