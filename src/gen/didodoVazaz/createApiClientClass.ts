import type {HttpRequestArgsZelvoServer, HttpRequestOptions} from '../../http/HttpRequestArgs';
import type {ApiMethod, Endpoint} from './endpoint';
import {AuthStrategy, GeneratedApiClient, type GeneratedApiClientParams} from './GeneratedApiClient';

type ApiClientClass<Table> = new (
  params: GeneratedApiClientParams,
) => GeneratedApiClient & {readonly [Name in keyof Table]: ApiMethod<Table[Name]>};

/** Creates the client class for a service, with one method for each endpoint. */
export function createApiClientClass<Table extends Record<string, Endpoint>>(
  serviceId: string,
  table: Table,
): ApiClientClass<Table> {
  class ServiceClient extends GeneratedApiClient {
    constructor(params: GeneratedApiClientParams) {
      super(params);
      const methods = Object.keys(table)
        .sort()
        .map(name => [name, (...args: unknown[]) => this.send(table[name], args)]);
      Object.assign(this, Object.fromEntries(methods));
    }

    private send({verb, path, auth, payload}: Endpoint, args: unknown[]): Promise<unknown> {
      const request: HttpRequestArgsZelvoServer = {
        path,
        service_id: serviceId,
        subdomain: 'didodovazaz',
        http_method: verb,
        meta: {
          auth: auth === 'JWT' ? {enabled: true, strategy: AuthStrategy.JWT} : {enabled: false},
          sharding: {enabled: false},
          virtualPaths: {enabled: this.apiClientOptions?.virtualPathsEnabled ?? true},
        },
        ...Object.fromEntries(payload.map((part, index) => [part, args[index]])),
      };
      return this.httpClient.sendRequest(request, args[payload.length] as HttpRequestOptions | undefined);
    }
  }
  return ServiceClient as unknown as ApiClientClass<Table>;
}
