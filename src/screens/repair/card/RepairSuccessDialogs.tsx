import {useDispatch, useSelector} from 'react-redux';

import {InfoDialog} from '../../../components/dialogs/InfoDialog';
import {dismissPauseRepairStateAction, toCollectedResetAction} from '../../../rdx/service/transitions/actions';
import {
  selectIsToCollectedV2Successful,
  selectPauseRepairIsSuccessful,
} from '../../../rdx/service/transitions/selectors';
import {Colors} from '../../../uikit';
import {useMountAndUnmount} from '../../../utils/hooks/useMountAndUnmount';

const {endRepair, pauseRepair} = $tk.views.RepairCardScreen.successDialog;

/** Shows a success message after the worker has ended or paused a repair and is back on the repair card. */
export function RepairSuccessDialogs() {
  const dispatch = useDispatch();
  const isEnded = useSelector(selectIsToCollectedV2Successful);
  const isPaused = useSelector(selectPauseRepairIsSuccessful);
  const dismissEnd = () => void dispatch(toCollectedResetAction());
  const dismissPause = () => void dispatch(dismissPauseRepairStateAction());

  // Reset both results, so that an old success isn't shown for the next vehicle.
  useMountAndUnmount(() => {
    dismissEnd();
    dismissPause();
  });

  return (
    <>
      <InfoDialog
        isVisible={isEnded}
        iconName="check-strong"
        iconTint={Colors.white}
        iconBackgroundColor={Colors.bg.positivePrimary}
        titleIntlId={endRepair.title}
        messageIntlId={endRepair.message}
        buttonIntl={$tk.actions.done}
        onButtonPress={dismissEnd}
      />
      <InfoDialog
        isVisible={isPaused}
        iconName="pause"
        iconTint={Colors.white}
        iconBackgroundColor={Colors.neutral800}
        titleIntlId={pauseRepair.title}
        messageIntlId={pauseRepair.message}
        buttonIntl={$tk.actions.done}
        onButtonPress={dismissPause}
      />
    </>
  );
}
