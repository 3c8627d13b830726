export {ApiClient} from './ApiClient';
export {AppVersionState} from '../enums/AppVersionState';
export {BrandEnum} from '../enums/BrandEnum';
