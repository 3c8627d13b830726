import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import {dismissFailureAction} from '../../rdx/failures/actions';
import {selectFirstFailure} from '../../rdx/failures/selectors';
import {useFormattedError} from './useFormattedError';
import {useFormatTitleWithTarget} from './useFormatTitleWithTarget';
import {useStoredErrorDialog} from './useStoredErrorDialog';

/** As many as a title can name; of more it tells the number, and the message names them. */
const MAX_NAMES_IN_TITLE = 3;

/** Tells above all screens what has failed after its own screen was left, and to what it was done. */
export function LateFailureDialog() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const formatTitleWithTarget = useFormatTitleWithTarget();
  const {formatError} = useFormattedError();
  const {titleIntlId, names = [], error} = useSelector(selectFirstFailure) ?? {};
  const isLong = names.length > MAX_NAMES_IN_TITLE;
  // Codes, and ids of texts.
  const nameList = names.map(name => formatMessage({id: name})).join(', ');
  useStoredErrorDialog(error, {
    titleIntlId: formatTitleWithTarget(titleIntlId, isLong ? String(names.length) : nameList),
    ...(isLong && {messageIntlId: `${formatError(error)}\n${nameList}`}),
    buttonIntl: $tk.actions.dismiss,
    onButtonPress: () => dispatch(dismissFailureAction()),
  });
  return null;
}
