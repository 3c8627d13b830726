import {useIntlMessage} from '../helpers/useIntlMessage';
import type {PrimitiveIntlValuesMap, TextProps} from '../text/Text';

interface SpinnerLabelOptions extends Pick<TextProps, 'intlId' | 'intlValues' | 'children'> {
  pending: boolean;
}

/** Returns the accessibility label for a button whose text has been replaced by a spinner. */
export function useSpinnerLabel({pending, intlId, intlValues, children}: SpinnerLabelOptions): string | undefined {
  const message = useIntlMessage(pending ? intlId : undefined, intlValues as PrimitiveIntlValuesMap);
  return pending ? (message ?? (typeof children === 'string' ? children : undefined)) : undefined;
}
