export {ApiClient} from './ApiClient';
export {Proximity} from '../enums/Proximity';
