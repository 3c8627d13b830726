import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import {dismissFailureAction} from '../../rdx/failures/actions';
import {selectFirstFailure} from '../../rdx/failures/selectors';
import {useFormattedError} from './useFormattedError';
import {useFormatTitleWithTarget} from './useFormatTitleWithTarget';
import {useStoredErrorDialog} from './useStoredErrorDialog';

/** If there are more names than this, the title shows only how many there are, and the message lists them. */
const MAX_NAMES_IN_TITLE = 3;

/**
 * Shows an error on top of all screens if a request fails after the worker has left the screen that sent it. The title
 * names the affected vehicles or items.
 */
export function LateFailureDialog() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const formatTitleWithTarget = useFormatTitleWithTarget();
  const {formatError} = useFormattedError();
  const {titleIntlId, names = [], error} = useSelector(selectFirstFailure) ?? {};
  const isLong = names.length > MAX_NAMES_IN_TITLE;
  // Each name is a code or a message ID. `formatMessage` returns codes unchanged.
  const nameList = names.map(name => formatMessage({id: name})).join(', ');
  useStoredErrorDialog(error, {
    titleIntlId: formatTitleWithTarget(titleIntlId, isLong ? String(names.length) : nameList),
    ...(isLong && {messageIntlId: `${formatError(error)}\n${nameList}`}),
    buttonIntl: $tk.actions.dismiss,
    onButtonPress: () => dispatch(dismissFailureAction()),
  });
  return null;
}
