import {useSelector} from 'react-redux';

import {selectCanCollectVehicle} from '../../rdx/collection/collectVehicle/selectors';
import {dismissLastDeploymentAction} from '../../rdx/deploy/deployVehicle/actions';
import {selectRecentlyDeployedVehicleUuid} from '../../rdx/deploy/deployVehicle/selectors';
import {UndoTopOverlay} from './UndoTopOverlay';
import {useMainActions} from './useMainActions';

export function UndoDeployTopOverlay() {
  const canCollect = useSelector(selectCanCollectVehicle);
  const {undoDeploy} = useMainActions();
  return (
    <UndoTopOverlay
      selectUuid={selectRecentlyDeployedVehicleUuid}
      titleIntlId={$tk.views.UndoPopup.vehicleDeployed}
      variant="action"
      // Undoing a deploy means collecting the vehicle, which isn't possible while another vehicle is being collected.
      isPending={!canCollect}
      onUndo={undoDeploy}
      makeDismissAction={dismissLastDeploymentAction}
    />
  );
}
