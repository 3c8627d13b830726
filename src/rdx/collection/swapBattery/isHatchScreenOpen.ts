import {navigationService} from '../../../app/navigation/navigationService';

/**
 * True if the hatch screen is open, even if a bug report covers it. Workers can't leave this screen before the hatch is
 * closed.
 */
export const isHatchScreenOpen = () => navigationService.getOpenRoutes().includes('VehicleBatteryHatchOpenStack');
