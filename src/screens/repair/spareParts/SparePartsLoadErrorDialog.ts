import {useIsFocused} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import {useStoredErrorDialog} from '../../../components/dialogs/useStoredErrorDialog';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  selectMissingSparePartsLoadState,
  selectUsedSparePartsLoadState,
} from '../../../rdx/service/spareParts/selectors';

/**
 * Shows one error for all spare part requests from the repair card, because they usually fail together on a bad
 * connection.
 */
export function SparePartsLoadErrorDialog() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const {error: usedError} = useSelector(selectUsedSparePartsLoadState);
  const {error: missingError} = useSelector(selectMissingSparePartsLoadState);
  useStoredErrorDialog(isFocused ? (usedError ?? missingError) : null, {
    primaryButtonIntl: $tk.actions.tryAgain,
    onPrimaryButtonPress: () => dispatch(sparePartsActions.reload()),
    buttonIntl: $tk.actions.dismiss,
    onButtonPress: () => {
      dispatch(sparePartsActions.dismissAvailableSparePartsErrorAction());
      dispatch(sparePartsActions.dismissMissingSparePartsErrorAction());
    },
  });
  return null;
}
