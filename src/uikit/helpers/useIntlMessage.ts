import {useContext, useMemo} from 'react';
import {IntlContext} from 'react-intl';

import type {PrimitiveIntlValuesMap} from '../text/Text';

/**
 * Returns undefined if there is no ID. In that case, no `IntlProvider` is needed, so components can render without one.
 */
export function useIntlMessage(id: string | undefined, values?: PrimitiveIntlValuesMap): string | undefined {
  const intl = useContext(IntlContext);
  return useMemo(() => (id ? intl.formatMessage({id}, values) : undefined), [intl, id, values]);
}
