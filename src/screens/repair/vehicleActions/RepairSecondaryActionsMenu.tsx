import {useDispatch, useSelector} from 'react-redux';

import {useHelmetLockCodeDialog} from '../../../components/vehicle/useHelmetLockCodeDialog';
import {
  closeScooterServiceMenuAction,
  repairScooterMenuItemClickedAction,
  ServiceMenu,
} from '../../../rdx/service/serviceMenu/actions';
import {selectIsScooterServiceMenuOpen} from '../../../rdx/service/serviceMenu/selectors';
import {SecondaryActionsMenu} from './SecondaryActionsMenu';
import {useRepairCardVehicle} from './useRepairCardVehicle';

const intlIds = $tk.views.ScooterMenu;

/** Menu for the helmet lock, cable lock and camera, which only some vehicles have. */
export function RepairSecondaryActionsMenu() {
  const dispatch = useDispatch();
  const isOpen = useSelector(selectIsScooterServiceMenuOpen);
  const {details, hasHelmet, hasCableLock, hasAiModule} = useRepairCardVehicle();
  useHelmetLockCodeDialog();
  if (!details) return null;
  const items = [
    {name: ServiceMenu.UnlockHelmet, intlId: intlIds.unlockHelmet, isListed: hasHelmet},
    {name: ServiceMenu.LockHelmet, intlId: intlIds.lockHelmet, isListed: hasHelmet},
    {name: ServiceMenu.LockCable, intlId: intlIds.lockCable, isListed: hasCableLock},
    {name: ServiceMenu.UnlockCable, intlId: intlIds.unlockCable, isListed: hasCableLock},
    {name: ServiceMenu.TakePhoto, intlId: intlIds.takePhoto, isListed: hasAiModule},
  ];
  return (
    <SecondaryActionsMenu
      isVisible={isOpen}
      menuItems={items.filter(({isListed}) => isListed)}
      keyExtractor={({name}) => name}
      vehicleDetails={details}
      onMenuItemClick={menuItem => dispatch(repairScooterMenuItemClickedAction({vehicleDetails: details, menuItem}))}
      onCloseAction={() => dispatch(closeScooterServiceMenuAction())}
    />
  );
}
