import {useDispatch, useSelector, useStore} from 'react-redux';

import type {RootState} from '../../rdx/rootState';
import {clearRingVehicleNetworkRequestAction, stopRingVehicleAction} from '../../rdx/vehicle/ring/actions';
import {selectVehicleRingingEndTime, selectVehicleRingingError} from '../../rdx/vehicle/ring/selectors';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';
import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';

export function RingErrorDialog() {
  const dispatch = useDispatch();
  const error = useSelector(selectVehicleRingingError);
  return <DismissibleErrorDialog error={error} onDismiss={() => dispatch(clearRingVehicleNetworkRequestAction())} />;
}

/** Shows how long a vehicle will keep ringing. */
export function RingTopOverlay() {
  const store = useStore<RootState>();
  const endTime = useSelector(selectVehicleRingingEndTime);
  const shownEndTime = useLastDefinedValue(endTime);
  return (
    shownEndTime && (
      <TopOverlayNotification
        key={shownEndTime}
        variant="action"
        isVisible={endTime !== undefined}
        titleIntlId={$tk.views.ComponentRing.ringing}
        openTillTimestamp={shownEndTime}
        onTimerExpired={() => {
          if (selectVehicleRingingEndTime(store.getState()) === shownEndTime) store.dispatch(stopRingVehicleAction());
        }}
      />
    )
  );
}
