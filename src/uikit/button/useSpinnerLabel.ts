import {useIntlMessage} from '../helpers/useIntlMessage';
import type {PrimitiveIntlValuesMap, TextProps} from '../text/Text';

interface SpinnerLabelOptions extends Pick<TextProps, 'intlId' | 'intlValues' | 'children'> {
  pending: boolean;
}

/** While a button shows a spinner, returns its hidden text, so that screen readers can still announce the button. */
export function useSpinnerLabel({pending, intlId, intlValues, children}: SpinnerLabelOptions): string | undefined {
  const message = useIntlMessage(pending ? intlId : undefined, intlValues as PrimitiveIntlValuesMap);
  return pending ? (message ?? (typeof children === 'string' ? children : undefined)) : undefined;
}
