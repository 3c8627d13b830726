import {useIntl} from 'react-intl';

import {isolateBidiText} from '../../i18n/isolateBidiText';

/** Lets a title name what it is about: "Vehicle not found (123-456)". */
export function useFormatTitleWithTarget() {
  const {formatMessage, locale} = useIntl();
  return (titleIntlId?: string, targetName?: string | null) =>
    titleIntlId && formatMessage({id: titleIntlId}) + (targetName ? ` (${isolateBidiText(targetName, locale)})` : '');
}
