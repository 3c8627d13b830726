export {ApiClient} from './ApiClient';
