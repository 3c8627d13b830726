import {useCallback, useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {clearRemoveScheduleStateAction, removeScheduleAsyncAction} from '../../rdx/responsibilityAreas/actions';
import {
  selectAreaByScheduleId,
  selectIsRemoveScheduleInProgress,
  selectIsRemoveScheduleSuccessful,
  selectRemoveScheduleError,
} from '../../rdx/responsibilityAreas/selectors';
import type {RootState} from '../../rdx/rootState';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {useUnmount} from '../../utils/hooks/useUnmount';

/** Removes a driver from an area after asking for confirmation. The screen must render `dialog`. */
export function useRemoveScheduleAction() {
  const dispatch = useDispatch();
  const [removal, setRemoval] = useState<{scheduleId: number} | null>(null);
  const isRemoving = useSelector(selectIsRemoveScheduleInProgress);
  const isRemoved = useSelector(selectIsRemoveScheduleSuccessful);
  const error = useSelector(selectRemoveScheduleError);

  const clear = useCallback(() => void dispatch(clearRemoveScheduleStateAction()), [dispatch]);
  const close = useCallback(() => {
    setRemoval(null);
    clear();
  }, [clear]);

  useEffect(() => {
    if (removal && isRemoved) close();
  }, [removal, isRemoved, close]);
  // If the schedule is no longer listed, close the dialog. Either the schedule was removed but the response was lost,
  // or another user has removed it.
  const isListed = useSelector((state: RootState) => !!selectAreaByScheduleId(state, removal?.scheduleId));
  useOnBecomingTrue(!isListed, close);
  useUnmount(clear);

  const action = useCallback((scheduleId: number) => setRemoval({scheduleId}), []);

  const intlIds = $tk.views.ResponsibilityAreasScreen.schedules.removeConfirm;
  const dialog =
    removal &&
    (error ? (
      <DismissibleErrorDialog error={error} onDismiss={clear} />
    ) : (
      <BottomModalWithButton
        isVisible
        titleIntlId={intlIds.title}
        descriptionIntlId={intlIds.message}
        buttonPrimaryTitleIntl={$tk.actions.confirm}
        pending={isRemoving}
        onButtonPrimaryPress={() => {
          if (!isRemoving) dispatch(removeScheduleAsyncAction.request({schedule_id: removal.scheduleId}));
        }}
        buttonSecondaryTitleIntl={$tk.actions.cancel}
        onButtonSecondaryPress={close}
      />
    ));
  return {action, dialog};
}
