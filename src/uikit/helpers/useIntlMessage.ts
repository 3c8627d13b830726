import {useMemo} from 'react';
import {useIntl} from 'react-intl';

import type {PrimitiveIntlValuesMap} from '../text/Text';

export function useIntlMessage(id: string | undefined, values?: PrimitiveIntlValuesMap): string | undefined {
  const {formatMessage} = useIntl();
  return useMemo(() => (id ? formatMessage({id}, values) : undefined), [formatMessage, id, values]);
}
