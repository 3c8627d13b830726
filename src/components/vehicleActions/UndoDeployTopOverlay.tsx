import {dismissLastDeploymentAction} from '../../rdx/deploy/actions';
import {getLastSuccessfullyDeployedVehicleUUID} from '../../rdx/deploy/selectors';
import {UndoTopOverlay} from './UndoTopOverlay';
import {useMainActions} from './useMainActions';

export const UndoDeployTopOverlay = () => (
  <UndoTopOverlay
    selectUuid={getLastSuccessfullyDeployedVehicleUUID}
    titleIntlId={$tk.views.UndoPopup.vehicleDeployed}
    variant="action"
    onUndo={useMainActions().undoDeploy}
    makeDismissAction={dismissLastDeploymentAction}
  />
);
