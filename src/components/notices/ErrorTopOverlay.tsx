import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';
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
  const text = error ? [formatErrorTitle(error), formatError(error)].filter(Boolean).join(': ') : undefined;
  const shownText = useLastDefinedValue(text);
  return (
    shownText && (
      <TopOverlayNotification
        // Each error gets a new banner, because the previous one may already be sliding out.
        key={shownText}
        variant="error"
        isVisible={text !== undefined}
        titleText={shownText}
        onTimerExpired={dismiss}
      />
    )
  );
}
