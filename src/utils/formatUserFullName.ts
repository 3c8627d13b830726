import {type IntlShape} from 'react-intl';

export interface NamedUser {
  first_name?: string | null;
  last_name?: string | null;
  id?: number | string | null;
}

export const formatUserFullName = (user: NamedUser, formatMessage: IntlShape['formatMessage']): string =>
  `${user.first_name ?? ''} ${user.last_name ?? ''}`.trim() ||
  formatMessage({id: $tk.global.userId}, {userId: user.id ?? ''});
