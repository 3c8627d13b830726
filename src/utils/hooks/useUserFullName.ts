import {useIntl} from 'react-intl';

import {formatUserFullName, type NamedUser} from '../formatUserFullName';

export function useUserFullName(user: NamedUser): string {
  const {formatMessage} = useIntl();
  return formatUserFullName(user, formatMessage);
}
