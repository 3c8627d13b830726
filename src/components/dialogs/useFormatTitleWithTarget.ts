import {useIntl} from 'react-intl';

import {isolateBidiText} from '../../i18n/isolateBidiText';

/** Returns a function that adds the name of the affected item to a title: "Vehicle not found (123-456)". */
export function useFormatTitleWithTarget() {
  const {formatMessage, locale} = useIntl();
  return (titleIntlId?: string, targetName?: string | null) =>
    titleIntlId && formatMessage({id: titleIntlId}) + (targetName ? ` (${isolateBidiText(targetName, locale)})` : '');
}
