import {useIntl} from 'react-intl';

import {keepOrder} from '../../i18n/keepOrder';

/** Lets a title name what it is about: "Vehicle not found (123-456)". */
export function useNamedTitle() {
  const {formatMessage, locale} = useIntl();
  return (titleIntlId?: string, about?: string | null) =>
    titleIntlId && formatMessage({id: titleIntlId}) + (about ? ` (${keepOrder(about, locale)})` : '');
}
