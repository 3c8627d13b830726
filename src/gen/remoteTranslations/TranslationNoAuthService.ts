import {createApiClientClass} from '../didodoVazaz/createApiClientClass';
import {endpoints} from './endpoints';

export class ApiClient extends createApiClientClass('remote-translations', endpoints) {}
