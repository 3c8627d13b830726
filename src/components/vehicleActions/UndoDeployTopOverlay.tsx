import {useSelector} from 'react-redux';

import {selectCanCollect} from '../../rdx/collection/collectVehicle/selectors';
import {dismissLastDeploymentAction} from '../../rdx/deploy/deployVehicle/actions';
import {getLastSuccessfullyDeployedVehicleUUID} from '../../rdx/deploy/deployVehicle/selectors';
import {UndoTopOverlay} from './UndoTopOverlay';
import {useMainActions} from './useMainActions';

export const UndoDeployTopOverlay = () => (
  <UndoTopOverlay
    selectUuid={getLastSuccessfullyDeployedVehicleUUID}
    titleIntlId={$tk.views.UndoPopup.vehicleDeployed}
    variant="action"
    isPending={!useSelector(selectCanCollect)}
    onUndo={useMainActions().undoDeploy}
    makeDismissAction={dismissLastDeploymentAction}
  />
);
