import {getAuthorizationQueryParams} from '../../session/getAuthorizationQueryParams';
import {isAuthenticationError} from '../../session/isAuthenticationError';
import type {SessionAdapters} from '../../session/SessionAdapters';
import {retryRequest} from '../../utils/retryRequest';
import type {RentalChargerApiClient} from './RentalChargerApiClient';

/**
 * Creates the API calls for login, token renewal and logout. Failed calls are retried, so that a bad connection doesn't
 * end the session.
 */
export const createSessionAdapters = (serverApi: RentalChargerApiClient): SessionAdapters => ({
  credentialsAuth: {
    getRefreshToken: credentials =>
      retryRequest(
        () => serverApi.rentalOperationUserNoAuth.chargerAuthenticate(getAuthorizationQueryParams(), credentials),
        {shouldRetry: error => !isAuthenticationError(error)},
      ),
    getAccessToken: ({refresh_token}) =>
      retryRequest(() => serverApi.rentalOperationUserNoAuth.chargerGetAccessToken({refresh_token})),
    logout: ({refresh_token}) => retryRequest(() => serverApi.rentalOperationUser.chargerLogout({refresh_token})),
  },
});
