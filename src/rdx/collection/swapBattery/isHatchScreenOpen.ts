import {navigationService} from '../../../app/navigation/navigationService';

/**
 * True if the hatch screen is open, even behind a bug report. Workers can't leave this screen before the hatch is
 * closed.
 */
export const isHatchScreenOpen = () => navigationService.getOpenRoutes().includes('VehicleBatteryHatchOpenStack');
