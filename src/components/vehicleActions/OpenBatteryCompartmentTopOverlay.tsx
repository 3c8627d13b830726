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
import {useLastDefined} from '../../utils/hooks/useLastDefined';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';

/**
 * Banner that shows which vehicle's battery is being swapped, if the swap doesn't block the screen. Its button cancels
 * the swap.
 */
export function OpenBatteryCompartmentTopOverlay() {
  const store = useStore<RootState>();
  const last = useSelector(selectLastOpenCompartment);
  const cancelledUuid = useSelector(selectCancelledSwapVehicleUuid);
  const isCancelling = useSelector(selectFailBatterySwapInProgress);
  const announced = last.vehicleUuid && !last.shouldBlockScreen ? last : undefined;
  const shown = useLastDefined(announced);
  if (!shown?.vehicleUuid) return null;
  const {vehicleUuid, requestedOpenAt} = shown;

  const dismiss = () => {
    const state = store.getState();
    // Don't dismiss the state of a newer request: another compartment may have been opened, be opening, or have failed
    // to open.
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
