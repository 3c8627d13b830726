import {useContext, useMemo} from 'react';
import {IntlContext} from 'react-intl';

import type {PrimitiveIntlValuesMap} from '../text/Text';

/** Needs the texts only when there is an id: much of the kit also draws without them. */
export function useIntlMessage(id: string | undefined, values?: PrimitiveIntlValuesMap): string | undefined {
  const intl = useContext(IntlContext);
  return useMemo(() => (id ? intl.formatMessage({id}, values) : undefined), [intl, id, values]);
}
