import {navigationService} from '../../app/navigation/navigationService';
import {VehicleDetailsContext} from '../../gen/didodoVazaz/enums/VehicleDetailsContext';

/** The navigation map stands first: it lies inside the collection. */
const vehicleContextByRoute = {
  NavigationMapScreen: VehicleDetailsContext.NAVIGATION,
  CollectionStack: VehicleDetailsContext.COLLECTION,
  DeployStack: VehicleDetailsContext.DEPLOYMENT,
};

/** Tells the backend from where in the app a vehicle is asked for. */
export function deriveContextFromNavigationStack(): VehicleDetailsContext | undefined {
  return Object.entries(vehicleContextByRoute).find(([route]) => navigationService.isRouteInStack(route))?.[1];
}
