import {useIntl} from 'react-intl';

import {formatUserFullName, type NamedUser} from '../formatUserFullName';

export const useUserFullName = (user: NamedUser): string => formatUserFullName(user, useIntl().formatMessage);
