import {useIntlMessage} from '../helpers/useIntlMessage';
import type {PrimitiveIntlValuesMap, TextProps} from '../text/Text';

interface PendingButtonLabelOptions extends Pick<TextProps, 'intlId' | 'intlValues' | 'children'> {
  pending: boolean;
}

/** Returns the accessibility label for a button whose text has been replaced by a spinner. */
export function usePendingButtonLabel({
  pending,
  intlId,
  intlValues,
  children,
}: PendingButtonLabelOptions): string | undefined {
  const message = useIntlMessage(pending ? intlId : undefined, intlValues as PrimitiveIntlValuesMap);
  return pending ? (message ?? (typeof children === 'string' ? children : undefined)) : undefined;
}
