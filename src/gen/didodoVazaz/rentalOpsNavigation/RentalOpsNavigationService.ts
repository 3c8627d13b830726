export {ApiClient} from './ApiClient';
export {VehicleModel} from '../enums/VehicleModel';
export {VehicleState} from '../enums/VehicleState';
export {VehicleTaskActorType} from '../enums/VehicleTaskActorType';
export {VehicleTaskPriority} from '../enums/VehicleTaskPriority';
export {VehicleTaskState} from '../enums/VehicleTaskState';
export {VehicleTaskType} from '../enums/VehicleTaskType';
export {VehicleType} from '../enums/VehicleType';
