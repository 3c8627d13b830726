import {useSelector, useStore} from 'react-redux';

import {dismissFailBatterySwapStateAction} from '../../rdx/collection/swapBattery/actions';
import {selectFailBatterySwapSuccessful} from '../../rdx/collection/swapBattery/selectors';
import type {RootState} from '../../rdx/rootState';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';

/** Confirms that a battery swap was cancelled. */
export function FailBatterySwapTopOverlay() {
  const store = useStore<RootState>();
  return (
    <TopOverlayNotification
      variant="error"
      isVisible={useSelector(selectFailBatterySwapSuccessful)}
      titleIntlId={$tk.views.UndoPopup.failBatterySwapReceived}
      onTimerExpired={() => {
        // The next one may be on its way.
        if (selectFailBatterySwapSuccessful(store.getState())) store.dispatch(dismissFailBatterySwapStateAction());
      }}
    />
  );
}
