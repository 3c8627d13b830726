import {useState} from 'react';
import {useSelector, useStore} from 'react-redux';

import {dismissFailBatterySwapStateAction} from '../../rdx/collection/swapBattery/actions';
import {selectFailBatterySwapSuccessful} from '../../rdx/collection/swapBattery/selectors';
import type {RootState} from '../../rdx/rootState';
import {useOnBecomingTrue} from '../../utils/hooks/useOnBecomingTrue';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';

/** Confirms that a battery swap was canceled. */
export function FailBatterySwapTopOverlay() {
  const store = useStore<RootState>();
  const isSwapCanceled = useSelector(selectFailBatterySwapSuccessful);
  // Don't show the banner for a swap that was canceled before this map opened, because that may be hours ago.
  const [isNew, setIsNew] = useState(false);
  useOnBecomingTrue(isSwapCanceled, () => setIsNew(true));
  return (
    <TopOverlayNotification
      variant="error"
      isVisible={isSwapCanceled && isNew}
      titleIntlId={$tk.views.UndoPopup.failBatterySwapReceived}
      onTimerExpired={() => {
        // If the worker is already canceling another swap, the state belongs to that swap. Don't reset it.
        if (selectFailBatterySwapSuccessful(store.getState())) store.dispatch(dismissFailBatterySwapStateAction());
      }}
    />
  );
}
