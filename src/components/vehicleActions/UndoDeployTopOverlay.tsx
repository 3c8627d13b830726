import {useSelector} from 'react-redux';

import {selectCanCollectVehicle} from '../../rdx/collection/collectVehicle/selectors';
import {dismissLastDeploymentAction} from '../../rdx/deploy/deployVehicle/actions';
import {selectRecentlyDeployedVehicleUuid} from '../../rdx/deploy/deployVehicle/selectors';
import {UndoTopOverlay} from './UndoTopOverlay';
import {useMainActions} from './useMainActions';

export const UndoDeployTopOverlay = () => (
  <UndoTopOverlay
    selectUuid={selectRecentlyDeployedVehicleUuid}
    titleIntlId={$tk.views.UndoPopup.vehicleDeployed}
    variant="action"
    isPending={!useSelector(selectCanCollectVehicle)}
    onUndo={useMainActions().undoDeploy}
    makeDismissAction={dismissLastDeploymentAction}
  />
);
