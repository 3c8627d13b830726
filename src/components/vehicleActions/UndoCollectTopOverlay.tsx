import {useState} from 'react';
import {useSelector, useStore} from 'react-redux';

import {dismissLastCollectionAction} from '../../rdx/collection/collectVehicle/actions';
import {getLastCollectedVehicleUuid} from '../../rdx/collection/collectVehicle/selectors';
import type {RootState} from '../../rdx/rootState';
import {TopOverlayNotification} from '../notices/TopOverlayNotification';
import {useMainActions} from './useMainActions';

/** Tells which vehicle was collected, and takes it back for as long as it shows. */
export function UndoCollectTopOverlay() {
  const store = useStore<RootState>();
  const {undoCollect} = useMainActions();
  const lastUuid = useSelector(getLastCollectedVehicleUuid);
  // It keeps its text while it slides out.
  const [shownUuid, setShownUuid] = useState(lastUuid);
  if (lastUuid && lastUuid !== shownUuid) setShownUuid(lastUuid);

  const dismiss = () => {
    // The next vehicle may have been collected while this banner slid out.
    if (getLastCollectedVehicleUuid(store.getState()) === shownUuid) store.dispatch(dismissLastCollectionAction());
  };
  return (
    shownUuid && (
      <TopOverlayNotification
        key={shownUuid}
        isVisible={lastUuid === shownUuid}
        titleIntlId={$tk.views.UndoPopup.collected}
        titleIntlValues={{vehicleId: shownUuid}}
        buttonTextIntlId={$tk.views.UndoPopup.undo}
        onButtonPress={undoCollect}
        onTimerExpired={dismiss}
      />
    )
  );
}
