import {useDispatch, useSelector} from 'react-redux';

import {navigateToCollectionMapScreen} from '../../app/navigation/navigateToCollectionMapScreen';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {clearEndNavigationStateAction, clearStartNavigationStateAction} from '../../rdx/tasksNavigation/actions';
import {selectNavigationEndRequestError, selectNavigationStartRequestError} from '../../rdx/tasksNavigation/selectors';

/**
 * Shows an error if the navigation between vehicles couldn't be started or ended. Dismissing it returns to the
 * collection map.
 */
export function NavigationErrorDialogs() {
  const dispatch = useDispatch();
  const startError = useSelector(selectNavigationStartRequestError);
  const endError = useSelector(selectNavigationEndRequestError);
  return (
    <>
      <DismissibleErrorDialog
        error={startError}
        onDismiss={() => {
          dispatch(clearStartNavigationStateAction());
          navigateToCollectionMapScreen();
        }}
      />
      <DismissibleErrorDialog
        error={endError}
        onDismiss={() => {
          dispatch(clearEndNavigationStateAction());
          navigateToCollectionMapScreen();
        }}
      />
    </>
  );
}
