import {createApiClientClass} from '../createApiClientClass';
import {endpoints} from './endpoints';

export class ApiClient extends createApiClientClass('rental-ops-search', endpoints) {}
