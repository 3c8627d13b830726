import {useState} from 'react';

import {type DisplayableError} from '../dialogs/errorTitleAndMessage';
import {useFormattedError} from '../dialogs/useFormattedError';
import {TopOverlayNotification} from './TopOverlayNotification';

interface ErrorTopOverlayProps {
  error?: DisplayableError | null;
  /** Clears the error; called when the banner has gone. */
  dismiss?: () => void;
}

/** Shows an error in a banner. */
export function ErrorTopOverlay({error, dismiss}: ErrorTopOverlayProps) {
  const {formatErrorTitle, formatError} = useFormattedError();
  const text = error ? [formatErrorTitle(error), formatError(error)].filter(Boolean).join(': ') : '';
  // The text stays while the banner slides out after its error was cleared.
  const [shown, setShown] = useState({text, hasError: !!error, count: 0});
  if (shown.hasError !== !!error || (error && shown.text !== text)) {
    // An error in place of another one gets a banner of its own: the older one may be on its way out.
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
