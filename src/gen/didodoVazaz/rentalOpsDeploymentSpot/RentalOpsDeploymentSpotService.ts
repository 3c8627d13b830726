export {ApiClient} from './ApiClient';
export {DeploymentSpotBlockCreateReason} from '../enums/DeploymentSpotBlockCreateReason';
export {DeploymentSpotBlockInitiatorType} from '../enums/DeploymentSpotBlockInitiatorType';
export {RentalAreaDeploymentSpotPriorities} from '../enums/RentalAreaDeploymentSpotPriorities';
export {VehicleType} from '../enums/VehicleType';
