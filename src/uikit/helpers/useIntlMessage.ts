import {useContext, useMemo} from 'react';
import {IntlContext} from 'react-intl';

import type {PrimitiveIntlValuesMap} from '../text/Text';

/**
 * Returns undefined if there is no ID. No `IntlProvider` is needed in that case, so components without messages can
 * render outside of one.
 */
export function useIntlMessage(id: string | undefined, values?: PrimitiveIntlValuesMap): string | undefined {
  const intl = useContext(IntlContext);
  return useMemo(() => (id ? intl.formatMessage({id}, values) : undefined), [intl, id, values]);
}
