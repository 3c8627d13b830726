import {navigationService} from '../../app/navigation/navigationService';
import {VehicleDetailsContext} from '../../gen/didodoVazaz/enums/VehicleDetailsContext';

/**
 * The first entry whose route is open determines the context. `NavigationMapScreen` must come before `CollectionStack`,
 * because that stack contains it.
 */
const vehicleContextByRoute = {
  NavigationMapScreen: VehicleDetailsContext.NAVIGATION,
  CollectionStack: VehicleDetailsContext.COLLECTION,
  DeployStack: VehicleDetailsContext.DEPLOYMENT,
};

/** Returns the part of the app that is open. The backend expects it in requests for vehicle details. */
export function deriveContextFromNavigationStack(): VehicleDetailsContext | undefined {
  return Object.entries(vehicleContextByRoute).find(([route]) => navigationService.isRouteInStack(route))?.[1];
}
