import {useSelector, useStore} from 'react-redux';

import {dismissFailBatterySwapStateAction} from '../../rdx/collection/swapBattery/actions';
import {selectFailBatterySwapSuccessful} from '../../rdx/collection/swapBattery/selectors';
import type {RootState} from '../../rdx/rootState';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';

/** Confirms that a battery swap was canceled. */
export function FailBatterySwapTopOverlay() {
  const store = useStore<RootState>();
  const isSwapCanceled = useSelector(selectFailBatterySwapSuccessful);
  return (
    <TopOverlayNotification
      variant="error"
      isVisible={isSwapCanceled}
      titleIntlId={$tk.views.UndoPopup.failBatterySwapReceived}
      onTimerExpired={() => {
        // If the worker is already canceling another swap, the state belongs to that swap. Don't reset it.
        if (selectFailBatterySwapSuccessful(store.getState())) store.dispatch(dismissFailBatterySwapStateAction());
      }}
    />
  );
}
