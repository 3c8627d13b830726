import {useCallback, useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {clearRemoveScheduleStateAction, removeScheduleAsyncAction} from '../../rdx/responsibilityAreas/actions';
import {
  selectIsRemoveScheduleInProgress,
  selectIsRemoveScheduleSuccessful,
  selectRemoveScheduleError,
} from '../../rdx/responsibilityAreas/selectors';
import {useSubmitOnce} from '../../utils/hooks/useSubmitOnce';

/** Asks before it takes a driver off an area. The screen draws `dialog`. */
export function useRemoveScheduleAction() {
  const dispatch = useDispatch();
  const [removal, setRemoval] = useState<{scheduleId: number} | null>(null);
  const isRemoving = useSelector(selectIsRemoveScheduleInProgress);
  const isRemoved = useSelector(selectIsRemoveScheduleSuccessful);
  const error = useSelector(selectRemoveScheduleError);
  const {submitOnce, allowAgain} = useSubmitOnce((schedule_id: number) =>
    dispatch(removeScheduleAsyncAction.request({schedule_id})),
  );

  const clear = useCallback(() => {
    dispatch(clearRemoveScheduleStateAction());
    allowAgain();
  }, [dispatch, allowAgain]);

  useEffect(() => {
    if (!removal || !isRemoved) return;
    setRemoval(null);
    clear();
  }, [removal, isRemoved, clear]);

  const action = useCallback(
    (scheduleId: number) => {
      // A removal that was cancelled on its way may have left its outcome, or still bring it.
      clear();
      setRemoval({scheduleId});
    },
    [clear],
  );

  const texts = $tk.views.ResponsibilityAreasScreen.schedules.removeConfirm;
  const dialog =
    removal &&
    (error ? (
      <DismissibleErrorDialog error={error} onDismiss={clear} />
    ) : (
      <BottomModalWithButton
        isVisible
        titleIntlId={texts.title}
        descriptionIntlId={texts.message}
        buttonPrimaryTitleIntl={$tk.actions.confirm}
        pending={isRemoving}
        onButtonPrimaryPress={() => submitOnce(removal.scheduleId)}
        buttonSecondaryTitleIntl={$tk.actions.cancel}
        onButtonSecondaryPress={() => setRemoval(null)}
      />
    ));
  return {action, dialog};
}
