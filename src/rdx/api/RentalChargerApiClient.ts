export interface RentalChargerApiClient {
  rentalOperationUserNoAuth: {
    chargerAppOpened(body: Record<string, never>): Promise<{app_version_state?: string}>;
  };
}
