import {dismissLastCollectionAction} from '../../rdx/collection/collectVehicle/actions';
import {getLastCollectedVehicleUuid} from '../../rdx/collection/collectVehicle/selectors';
import {UndoTopOverlay} from './UndoTopOverlay';
import {useMainActions} from './useMainActions';

export const UndoCollectTopOverlay = () => (
  <UndoTopOverlay
    selectUuid={getLastCollectedVehicleUuid}
    titleIntlId={$tk.views.UndoPopup.collected}
    onUndo={useMainActions().undoCollect}
    makeDismissAction={dismissLastCollectionAction}
  />
);
