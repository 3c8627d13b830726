import {createApiClientClass} from '../createApiClientClass';
import {endpoints} from './endpoints';

export class ApiClient extends createApiClientClass('rental-bluetooth-search', endpoints) {}
