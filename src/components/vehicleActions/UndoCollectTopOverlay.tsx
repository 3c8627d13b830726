import {dismissLastCollectionAction} from '../../rdx/collection/collectVehicle/actions';
import {selectRecentlyCollectedVehicleUuid} from '../../rdx/collection/collectVehicle/selectors';
import {UndoTopOverlay} from './UndoTopOverlay';
import {useMainActions} from './useMainActions';

export function UndoCollectTopOverlay() {
  const {undoCollect} = useMainActions();
  return (
    <UndoTopOverlay
      selectUuid={selectRecentlyCollectedVehicleUuid}
      titleIntlId={$tk.views.UndoPopup.collected}
      onUndo={undoCollect}
      makeDismissAction={dismissLastCollectionAction}
    />
  );
}
