import {useSelector, useStore} from 'react-redux';

import {
  dismissOpenBatteryCompartmentStateAction,
  failBatterySwapAsyncActions,
} from '../../rdx/collection/swapBattery/actions';
import {
  selectCancelledSwapVehicleUuid,
  selectFailBatterySwapInProgress,
  selectIsOpenCompartmentStarted,
  selectLastOpenCompartment,
  selectOpenCompartmentError,
} from '../../rdx/collection/swapBattery/selectors';
import type {RootState} from '../../rdx/rootState';
import {isRecentEnoughToUndo} from '../../rdx/undoPopup/isRecentEnoughToUndo';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';

/**
 * Banner that shows which vehicle's battery is being swapped. Its button cancels the swap. Not shown if another
 * screen blocks the app until the battery compartment is closed.
 */
export function OpenBatteryCompartmentTopOverlay() {
  const store = useStore<RootState>();
  const last = useSelector(selectLastOpenCompartment);
  const cancelledUuid = useSelector(selectCancelledSwapVehicleUuid);
  const isCancelling = useSelector(selectFailBatterySwapInProgress);
  const isAnnounced = last.vehicleUuid && !last.shouldBlockScreen && isRecentEnoughToUndo(last.requestedOpenAt);
  const announced = isAnnounced ? last : undefined;
  const shown = useLastDefinedValue(announced);
  if (!shown?.vehicleUuid) return null;
  const {vehicleUuid, requestedOpenAt} = shown;

  const dismiss = () => {
    const state = store.getState();
    // The state may already belong to a newer request to open a compartment. Don't dismiss it in that case.
    const isOutdated = selectLastOpenCompartment(state).requestedOpenAt !== requestedOpenAt;
    if (isOutdated || selectIsOpenCompartmentStarted(state) || selectOpenCompartmentError(state)) return;
    store.dispatch(dismissOpenBatteryCompartmentStateAction());
  };
  return (
    <TopOverlayNotification
      key={requestedOpenAt}
      isVisible={announced !== undefined && announced.vehicleUuid !== cancelledUuid}
      titleIntlId={$tk.views.UndoPopup.batteryReplaced}
      titleIntlValues={{vehicleId: vehicleUuid}}
      buttonTextIntlId={$tk.views.UndoPopup.undo}
      buttonPending={isCancelling}
      onButtonPress={() =>
        store.dispatch(failBatterySwapAsyncActions.request({vehicle_uuid: vehicleUuid, shouldNavigateBack: false}))
      }
      onTimerExpired={dismiss}
    />
  );
}
