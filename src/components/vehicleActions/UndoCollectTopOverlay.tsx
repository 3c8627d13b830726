import {dismissLastCollectionAction} from '../../rdx/collection/collectVehicle/actions';
import {selectRecentlyCollectedVehicleUuid} from '../../rdx/collection/collectVehicle/selectors';
import {UndoTopOverlay} from './UndoTopOverlay';
import {useMainActions} from './useMainActions';

export const UndoCollectTopOverlay = () => (
  <UndoTopOverlay
    selectUuid={selectRecentlyCollectedVehicleUuid}
    titleIntlId={$tk.views.UndoPopup.collected}
    onUndo={useMainActions().undoCollect}
    makeDismissAction={dismissLastCollectionAction}
  />
);
