import {useDispatch, useSelector} from 'react-redux';

import {InfoDialog} from '../../../components/dialogs/InfoDialog';
import {dismissPauseRepairStateAction, toCollectedResetAction} from '../../../rdx/service/transitions/actions';
import {
  selectIsToCollectedV2Successful,
  selectPauseRepairIsSuccessful,
} from '../../../rdx/service/transitions/selectors';
import {selectIsVehicleBeingServiced} from '../../../rdx/service/vehicleAndReports/selectors';
import {Colors} from '../../../uikit';
import {useMountAndUnmount} from '../../../utils/hooks/useMountAndUnmount';

const {endRepair, pauseRepair} = $tk.views.RepairCardScreen.successDialog;

/** Shows a success message after the worker has ended or paused a repair and is back on the repair card. */
export function RepairSuccessDialogs({refresh}: {refresh: () => void}) {
  const dispatch = useDispatch();
  const isEnded = useSelector(selectIsToCollectedV2Successful);
  const isPaused = useSelector(selectPauseRepairIsSuccessful);
  const isBeingServiced = useSelector(selectIsVehicleBeingServiced);
  const resetEnd = () => void dispatch(toCollectedResetAction());
  const resetPause = () => void dispatch(dismissPauseRepairStateAction());
  // If the card still shows the vehicle as under repair, the last refresh must have failed. Without another one, the card
  // would keep offering actions that the server rejects.
  const refreshIfOutdated = () => {
    if (isBeingServiced) refresh();
  };

  // Reset both results, so that an old success isn't shown for the next vehicle.
  useMountAndUnmount(() => {
    resetEnd();
    resetPause();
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
        onButtonPress={() => {
          resetEnd();
          refreshIfOutdated();
        }}
      />
      <InfoDialog
        isVisible={isPaused}
        iconName="pause"
        iconTint={Colors.white}
        iconBackgroundColor={Colors.neutral800}
        titleIntlId={pauseRepair.title}
        messageIntlId={pauseRepair.message}
        buttonIntl={$tk.actions.done}
        onButtonPress={() => {
          resetPause();
          refreshIfOutdated();
        }}
      />
    </>
  );
}
