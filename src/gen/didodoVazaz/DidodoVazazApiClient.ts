import type {ApiClientOptions, ServerHttpClient} from './GeneratedApiClient';
import {ApiClient as RentalBatteryReport} from './rentalBatteryReport/ApiClient';
import {ApiClient as RentalBluetoothSearch} from './rentalBluetoothSearch/ApiClient';
import {ApiClient as RentalCityArea} from './rentalCityArea/ApiClient';
import {ApiClient as RentalInventory} from './rentalInventory/ApiClient';
import {ApiClient as RentalOperationUser} from './rentalOperationUser/ApiClient';
import {ApiClient as RentalOperationUserNoAuth} from './rentalOperationUserNoAuth/ApiClient';
import {ApiClient as RentalOpsDeploymentSpot} from './rentalOpsDeploymentSpot/ApiClient';
import {ApiClient as RentalOpsNavigation} from './rentalOpsNavigation/ApiClient';
import {ApiClient as RentalOpsSearch} from './rentalOpsSearch/ApiClient';
import {ApiClient as RentalOrderCharger} from './rentalOrderCharger/ApiClient';
import {ApiClient as RentalUploader} from './rentalUploader/ApiClient';

/** API client for the backend, with a separate client for each service. All of them share one HTTP client. */
export class DidodoVazazApiClient<HttpClient extends ServerHttpClient = ServerHttpClient> {
  readonly rentalBatteryReport: RentalBatteryReport;
  readonly rentalBluetoothSearch: RentalBluetoothSearch;
  readonly rentalCityArea: RentalCityArea;
  readonly rentalInventory: RentalInventory;
  readonly rentalOperationUser: RentalOperationUser;
  readonly rentalOperationUserNoAuth: RentalOperationUserNoAuth;
  readonly rentalOpsDeploymentSpot: RentalOpsDeploymentSpot;
  readonly rentalOpsNavigation: RentalOpsNavigation;
  readonly rentalOpsSearch: RentalOpsSearch;
  readonly rentalOrderCharger: RentalOrderCharger;
  readonly rentalUploader: RentalUploader;

  constructor(
    readonly httpClient: HttpClient,
    readonly apiClientOptions?: ApiClientOptions,
  ) {
    const options = {httpClient, apiClientOptions};
    this.rentalBatteryReport = new RentalBatteryReport(options);
    this.rentalBluetoothSearch = new RentalBluetoothSearch(options);
    this.rentalCityArea = new RentalCityArea(options);
    this.rentalInventory = new RentalInventory(options);
    this.rentalOperationUser = new RentalOperationUser(options);
    this.rentalOperationUserNoAuth = new RentalOperationUserNoAuth(options);
    this.rentalOpsDeploymentSpot = new RentalOpsDeploymentSpot(options);
    this.rentalOpsNavigation = new RentalOpsNavigation(options);
    this.rentalOpsSearch = new RentalOpsSearch(options);
    this.rentalOrderCharger = new RentalOrderCharger(options);
    this.rentalUploader = new RentalUploader(options);
  }
}
