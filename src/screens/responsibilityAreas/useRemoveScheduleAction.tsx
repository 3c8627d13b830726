import {useState} from 'react';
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

const intlIds = $tk.views.ResponsibilityAreasScreen.schedules.removeConfirm;

/** Removes a driver from an area after asking for confirmation. The screen must render `dialog`. */
export function useRemoveScheduleAction() {
  const dispatch = useDispatch();
  const [scheduleId, setScheduleId] = useState<number>();
  const isListed = useSelector((state: RootState) => !!selectAreaByScheduleId(state, scheduleId));
  const isRemoving = useSelector(selectIsRemoveScheduleInProgress);
  const isRemoved = useSelector(selectIsRemoveScheduleSuccessful);
  const error = useSelector(selectRemoveScheduleError);

  const clear = () => dispatch(clearRemoveScheduleStateAction());
  const close = () => {
    setScheduleId(undefined);
    clear();
  };
  useOnBecomingTrue(isRemoved, close);
  // If the schedule is no longer listed, close the dialog. Either the schedule was removed but the response was lost,
  // or another user has removed it.
  useOnBecomingTrue(!isListed, close);
  useUnmount(clear);

  let dialog = null;
  if (scheduleId !== undefined) {
    dialog = error ? (
      <DismissibleErrorDialog error={error} onDismiss={clear} />
    ) : (
      <BottomModalWithButton
        isVisible
        titleIntlId={intlIds.title}
        descriptionIntlId={intlIds.message}
        buttonPrimaryTitleIntl={$tk.actions.confirm}
        pending={isRemoving}
        onButtonPrimaryPress={() => {
          if (!isRemoving) dispatch(removeScheduleAsyncAction.request({schedule_id: scheduleId}));
        }}
        buttonSecondaryTitleIntl={$tk.actions.cancel}
        onButtonSecondaryPress={close}
      />
    );
  }
  return {action: setScheduleId, dialog};
}
