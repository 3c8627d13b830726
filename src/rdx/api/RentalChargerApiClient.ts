import type {Store} from 'redux';

import type {AppConfig} from '../../app/config/appConfig';
import {DidodoVazazApiClient} from '../../gen/didodoVazaz/DidodoVazazApiClient';
import type {HttpRequestArgs} from '../../http/HttpRequestArgs';
import type {RootState} from '../rootState';

interface ClientContext {
  store: Store<RootState>;
  config: AppConfig;
}

export class RentalChargerApiClient extends DidodoVazazApiClient {
  constructor({baseUrl}: Pick<AppConfig, 'baseUrl'>) {
    const sendRequest = async ({path, http_method, body}: HttpRequestArgs) => {
      const response = await fetch(`${baseUrl}/__virtual/didodovazaz${path}`, {
        method: http_method,
        headers: {'Content-Type': 'application/json'},
        body: JSON.stringify(body),
      });
      const envelope = await response.json();
      if (envelope.code !== 0) throw new Error(envelope.message);
      return envelope.data;
    };
    super({sendRequest} as ConstructorParameters<typeof DidodoVazazApiClient>[0], {virtualPathsEnabled: true});
  }

  init(_context: ClientContext): void {}
}
