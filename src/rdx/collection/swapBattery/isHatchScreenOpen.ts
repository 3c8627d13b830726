import {navigationService} from '../../../app/navigation/navigationService';

/**
 * True while the app is blocked by the screen that tells the worker to close the battery compartment (the hatch). Stays
 * true while the worker reports a bug on top of that screen.
 */
export const isHatchScreenOpen = () => navigationService.getOpenRouteNames().includes('VehicleBatteryHatchOpenStack');
