import {navigationService} from '../../../app/navigation/navigationService';

/**
 * True if the hatch screen is open, even if the bug report screen covers it. Workers can't leave the hatch screen until
 * the hatch is closed.
 */
export const isHatchScreenOpen = () => navigationService.getOpenRouteNames().includes('VehicleBatteryHatchOpenStack');
