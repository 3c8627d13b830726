import {DidodoVazazApiClient} from '../../gen/didodoVazaz/DidodoVazazApiClient';
import {type HttpClientOptionsZelvoServer, HttpClientZelvoServer} from '../../http/HttpClientZelvoServer';
import {SessionSelectors} from '../../session/SessionSelectors';
import {decodeTokenPayload, getUserIdFromTokenPayload} from '../../session/tokenPayload';
import {AppJwtAuthStrategy} from './AppJwtAuthStrategy';
import {AppStandardRequestStrategy, type RequestStrategyParams} from './AppStandardRequestStrategy';

/** API client for all backend services. Call `init` before sending requests, because they need data from the store. */
export class RentalChargerApiClient extends DidodoVazazApiClient<HttpClientZelvoServer> {
  constructor({baseUrl, localDevelopment}: HttpClientOptionsZelvoServer) {
    super(new HttpClientZelvoServer({baseUrl, localDevelopment}), {virtualPathsEnabled: true});
  }

  /** Connects the client to the store. Can be called more than once. */
  init(params: RequestStrategyParams): void {
    const {store, config} = params;
    this.httpClient.init({
      getUserId() {
        const state = store.getState();
        return SessionSelectors.selectIsUserLoggedIn(state)
          ? getUserIdFromTokenPayload(decodeTokenPayload(SessionSelectors.selectAccessToken(state)), config.userIdKey)
          : undefined;
      },
      authStrategy: {jwt: new AppJwtAuthStrategy(params)},
      standardRequestStrategy: new AppStandardRequestStrategy(params),
    });
  }
}
