import {navigationService} from '../../app/navigation/navigationService';
import {VehicleDetailsContext} from '../../gen/didodoVazaz/enums/VehicleDetailsContext';

/** `NavigationMapScreen` must come first, because it's part of `CollectionStack`. */
const vehicleContextByRoute = {
  NavigationMapScreen: VehicleDetailsContext.NAVIGATION,
  CollectionStack: VehicleDetailsContext.COLLECTION,
  DeployStack: VehicleDetailsContext.DEPLOYMENT,
};

/** Returns the part of the app that is open. The backend expects it in requests for vehicle details. */
export function deriveContextFromNavigationStack(): VehicleDetailsContext | undefined {
  return Object.entries(vehicleContextByRoute).find(([route]) => navigationService.isRouteInStack(route))?.[1];
}
