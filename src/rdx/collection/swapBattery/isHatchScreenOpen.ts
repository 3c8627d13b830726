import {navigationService} from '../../../app/navigation/navigationService';

/** Nobody leaves the hatch's screen before the hatch is closed. A bug report may lie over it. */
export const isHatchScreenOpen = () => navigationService.getOpenRoutes().includes('VehicleBatteryHatchOpenStack');
